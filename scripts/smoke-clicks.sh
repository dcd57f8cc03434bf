# What the smoke test does once the game is up: `click CAPTION`, `see TEXT`, `press KEY`, `write TEXT`.
play_through() {
    see 建安风骨
    click 公告
    await "the notice" covers 前世
    press Escape

    begin_life
    visit_market
    travel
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

visit_market() {
    click 前往城中
    click 市集
    see 点击人物
    click 离开
}

travel() {
    click 出城
    click 目的地
    see 待办之事
    click 濮阳
    click 前往
    await "the way into the city" pass_gate
    see 濮阳
}

# Whether a guard stands there depends on the scenario's relations.
pass_gate() {
    if rests 贿赂; then xdotool mousemove --window "$window" $place click 1; else covers 继续 || press space; fi
    rests 出城
}

# The year's reports are scrolls that Esc puts away.
end_year() {
    click 主角
    click 结束本年
    click 是
    await "the new year" put_away_scrolls
}

put_away_scrolls() {
    ! shows 点击任意处继续 || press Escape
    shows "191 年" && rests 设置
}

leave_and_load() {
    click 设置
    click 返回标题
    click 开始人生
    see 191年
    click 诸葛云
    see "191 年"
    click 地图
    await "the streets after loading" rests 出城
    see 濮阳
}

# On the sample field with two bridges, whose cells are called B_COLUMN_ROW: deploys, strikes once by hand and skips the rest.
fight_battle() {
    drag B_4_1 B_4_2
    click B_4_2
    see 夏侯渊军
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
