using static SDL.SDL_EventType;

namespace Fenggu.Desktop;

/// <summary>Hands the window's events to the stage. SDL reports a finger as the left mouse button.</summary>
sealed unsafe class WindowInput
{
    readonly Stage stage;
    readonly GameDisplay display;
    readonly SDL_Cursor* hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
    TextField? typedIn;
    Rect caret;
    bool showsHand;

    public WindowInput(Stage stage, GameDisplay display)
    {
        this.stage = stage;
        this.display = display;
        Input.Clipboard = new SystemClipboard();
    }

    InputRouter Input => stage.Input;

    public void Take(SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EVENT_WINDOW_CLOSE_REQUESTED or SDL_EVENT_QUIT: (stage.Crossed ?? stage.Quit)(); break;
            case SDL_EVENT_MOUSE_MOTION: Input.PointerMoved(display.ToCanvas(e.motion.x, e.motion.y)); break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EVENT_MOUSE_BUTTON_UP: TakeButton(e.button); break;
            case SDL_EVENT_MOUSE_WHEEL: Input.Wheel(display.ToCanvas(e.wheel.mouse_x, e.wheel.mouse_y), e.wheel.y); break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE: Input.PointerLeft(); break;
            case SDL_EVENT_KEY_DOWN or SDL_EVENT_KEY_UP: TakeKey(e.key); break;
            case SDL_EVENT_TEXT_INPUT: Input.TextTyped(e.text.GetText() ?? ""); break;
            case SDL_EVENT_TEXT_EDITING: Input.TextComposed(e.edit.GetText() ?? ""); break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED: stage.SetFocus(true); break;
            case SDL_EVENT_WINDOW_FOCUS_LOST: stage.SetFocus(false); break;
            case SDL_EVENT_WINDOW_EXPOSED or SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED or SDL_EVENT_WINDOW_RESTORED:
                stage.RequestDraw();
                caret = default;
                break;
        }
    }

    /// <summary>Keeps the cursor's shape and the input method in step with the stage.</summary>
    public void FollowStage()
    {
        if (showsHand != Input.IsOverClickable)
        {
            showsHand = Input.IsOverClickable;
            SDL_SetCursor(showsHand ? hand : SDL_GetDefaultCursor());
        }
        if (InputMethod.IsGone) return;
        var field = stage.HasFocus ? Input.Focus : null;
        if (typedIn != field)
        {
            typedIn = field;
            caret = default;
            SDL_StopTextInput(display.Handle);
            Input.TextComposed("");
            if (typedIn != null) SDL_StartTextInput(display.Handle);
        }
        if (typedIn == null || typedIn.CaretBounds == caret) return;
        caret = typedIn.CaretBounds;
        var box = Rect.Between(display.ToWindow(caret.TopLeft), display.ToWindow(caret.BottomRight));
        var area = new SDL_Rect { x = (int)box.X, y = (int)box.Y, w = (int)box.Width + 1, h = (int)box.Height };
        SDL_SetTextInputArea(display.Handle, &area, 0);
    }

    void TakeButton(SDL_MouseButtonEvent press)
    {
        var point = display.ToCanvas(press.x, press.y);
        if (press.Button == SDLButton.SDL_BUTTON_RIGHT && press.down)
        {
            Input.SecondaryClick();
            StartWhatOpened();
        }
        if (press.Button != SDLButton.SDL_BUTTON_LEFT) return;
        if (press.down) Input.PointerDown(point);
        else Input.PointerUp(point);
        if (!press.down && press.which == SDL_TOUCH_MOUSEID) Input.PointerLeft();
        StartWhatOpened();
    }

    void TakeKey(SDL_KeyboardEvent key)
    {
        var press = Keyboard.Read(key);
        Input.IsControlHeld = press.Control;
        if (!key.down || press.Key == Key.None) return;
        if (press.Key != Key.F11) Input.KeyDown(press);
        else if (!press.Repeat) display.ToggleFullScreen();
        StartWhatOpened();
    }

    // A second click within the same frame must not meet a window that has not started yet.
    void StartWhatOpened()
    {
        stage.Advance(0);
        FollowStage();
    }

    sealed class SystemClipboard : IClipboard
    {
        public string Text { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }
    }
}
