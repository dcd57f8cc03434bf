# What the smoke test does once the game is up: `click CAPTION`, `see TEXT`, `press KEY`, `write TEXT`.
play_through() {
    see 建安风骨
    click 公告
    await "the notice" covers 重置存档
    press Escape
    click 开始人生
    await "the slots" covers 重置存档
}
