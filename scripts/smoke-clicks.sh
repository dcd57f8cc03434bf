# What the smoke test does once the game is up: `click CAPTION`, `see TEXT`, `press KEY`, `write TEXT`.
play_through() {
    see 建安风骨
    click 公告
    await "the notice" covers 前世
    press Escape

    begin_life
    first_lesson
    second_lesson
    visit_mansion
    visit_market
    duel_at_the_gate
    end_year
    leave_and_load
}

# fill FIELD TEXT. xdotool lends a Chinese character a key only for a moment, which a busy machine can miss: so it tries again.
fill() {
    click "$1"
    await "「$2」 in its field" retype "$2"
}

retype() {
    press ctrl+a
    write "$1"
    sleep 0.5
    shows "[$1]"
}

begin_life() {
    click 开始人生
    click 新的人生
    click 反董诸侯
    click 良家子
    fill 姓 诸葛
    fill 名 云
    click 踏入乱世
    see 诸葛云
    see "190 年"
}

# reach CAPTION: reads on through talks, scrolls and guide pages until this can be clicked, and clicks it.
reach() {
    await "the way to 「$1」" read_on "$1"
    click_place
}

read_on() {
    rests "$1" && return
    if covers "$1"; then press space && sleep 0.2; fi
    return 1
}

# any CAPTION…: clicks the first of them that is offered.
any() {
    local caption
    for caption; do rests "$caption" && click_place && return; done
    return 1
}

# guided CAPTION…: each time the guide points, at this and at nothing else.
guided() {
    local caption
    for caption; do
        await "the guide's finger on 「$caption」" points_at "$caption"
        press Escape
        click_place
    done
}

points_at() {
    shows 请点击亮处 && rests "$1" && return
    shows 请点击亮处 || { press space && sleep 0.2; }
    return 1
}

first_lesson() {
    guided 地图 官署 主簿 领取任务 征兵 领取 离开 校场 征兵 进行任务 汇报任务 主角
    see "190 年 2 月"
    reach 我了解了
}

second_lesson() {
    guided 势力 主角
    reach 查看详情
    click 返回
    click 帮助
    see 知道了
    press Escape
}

visit_mansion() {
    click 府邸
    guided 将军府
    see 扩建
    click 跳过此课
    click 返回
    click 书斋
    see 藏书
    click 返回
}

visit_market() {
    click 地图
    click 离开
    click 市集
    see 点击人物
    click 离开
}

# 洛阳 is 董卓's, whose guard lets nobody of the alliance in. Either outcome will do.
duel_at_the_gate() {
    click 出城
    click 目的地
    see 待办之事
    click 洛阳
    click 前往
    reach 单挑
    await "the duel's stance" take_stance
    click 跳过
    click 离开
    reach 主角
}

take_stance() {
    shows 心态 || press space
    shows 心态 && any 开始
}

# Reports, the verdict and the court are put away by Esc, 华雄 is left to others; a siege is marched out to and skipped.
end_year() {
    click 结束本年
    await "the question" any 是 确定
    await "the new year" get_through
}

get_through() {
    shows "191 年" && rests 设置 && return
    any 不是对手 出战 自动编制 开始 跳过 离开 确定 && return 1
    press Escape
    sleep 0.5
    shows 不是对手 || press 1
    return 1
}

leave_and_load() {
    click 设置
    click 返回标题
    click 开始人生
    see 191年
    click 诸葛云
    see "191 年"
    click 主角
    see 陈留
}

# On the sample field with two bridges, whose cells are called B_COLUMN_ROW: deploys, strikes once by hand and skips the rest.
fight_battle() {
    drag B_4_1 B_4_2
    click B_4_2
    see 夏侯渊
    click 确定
    click 开始战斗
    see 支部队待令
    click B_3_2
    click B_3_2
    xdotool click 3
    see "尚有 3 支"
    click B_3_2
    click B_3_2
    click B_3_4
    see "尚有 2 支"
    click 跳过
    see 全军
    click 离开
    await "the way back from the battle" rests 设置
}

drag() {
    await "a cell 「$1」" rests "$1"
    xdotool mousemove --window "$window" $place mousedown 1 sleep 0.1 mousemove_relative 30 0 sleep 0.1 \
        mousemove --window "$window" $(place_of "$2") sleep 0.1 mouseup 1
}
