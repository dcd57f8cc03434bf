# What the smoke test does once the game is up: `click CAPTION`, `see TEXT`, `press KEY`, `write TEXT`.
play_through() {
    see 建安风骨
}
