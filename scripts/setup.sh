#!/usr/bin/env bash
# Installs what the game needs and this machine lacks; quick when nothing is missing. Packages come from apt-get, so on other
# systems than Debian and Ubuntu it only says what to install.
# scripts/setup.sh --screen     also a virtual screen and a way to click on it
set -euo pipefail

has() { command -v "$1" >/dev/null; }

as_root() { if [ "$(id -u)" = 0 ]; then "$@"; else sudo "$@"; fi; }

has_sdk() { grep -q '^10\.' <<<"$(dotnet --list-sdks 2>/dev/null || true; "$HOME/.dotnet/dotnet" --list-sdks 2>/dev/null)"; }

# One at a time, so that a package this release doesn't have keeps no other away.
install() {
    has apt-get || { echo "请安装 / please install: $*" >&2; return 0; }
    echo "正在安装 / installing: $*" >&2
    [ -n "${updated:-}" ] || as_root apt-get update -qq >&2 || true
    updated=yes
    for package; do
        as_root env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "$package" >/dev/null ||
            echo "无法安装 / could not install: $package" >&2
    done
}

missing_packages() {
    local libraries pair
    libraries=$(PATH="$PATH:/sbin:/usr/sbin" ldconfig -p)
    for pair in libfontconfig.so.1:libfontconfig1 libX11.so.6:libx11-6 libXext.so.6:libxext6 libXcursor.so.1:libxcursor1 \
        libXi.so.6:libxi6 libXrandr.so.2:libxrandr2 libXfixes.so.3:libxfixes3 libssl.so:openssl; do
        [[ $libraries == *"${pair%:*}"* ]] || echo "${pair#*:}"
    done
    ! has apt-get || [ -s /etc/ssl/certs/ca-certificates.crt ] || echo ca-certificates
    has fc-list && [ -n "$(fc-list :lang=zh-cn family)" ] || echo fontconfig fonts-lxgw-wenkai fonts-noto-cjk
    if [ "${1:-}" = --screen ]; then
        has Xvfb || echo xvfb
        has xdotool || echo xdotool
    fi
}

install_sdk() {
    install dotnet-sdk-10.0
    has_sdk && return
    # Debian has no package of it; Microsoft's script puts it into ~/.dotnet, where common.sh looks.
    has curl || install curl
    curl -fsSL --max-time 60 https://dot.net/v1/dotnet-install.sh | bash -s -- --channel 10.0 >&2 || true
    has_sdk && return
    echo "需要 .NET 10 SDK / the .NET 10 SDK is needed: https://dotnet.microsoft.com/download" >&2
    exit 1
}

if [ "$(uname)" = Linux ]; then
    packages=$(missing_packages "$@")
    [ -z "$packages" ] || install $packages
fi
has_sdk || install_sdk
