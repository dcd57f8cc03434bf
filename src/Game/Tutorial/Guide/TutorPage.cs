namespace Fenggu.Game;

/// <summary>A step that points at the game: the teacher speaks, and a finger or a button shows the way on.</summary>
public sealed class TutorPage : Stack
{
    const float BoxWidth = 1500, BoxHeight = 330, FigureHeight = 480, FingerSize = 130, Edge = 44;
    const string TargetGone = "（此处眼下寻不着，不妨先往下听。）";

    readonly Guide guide = new();
    readonly Stack dialogueNode = new() { Width = BoxWidth, Height = FigureHeight };
    readonly Picture touxiangImg = new(null, 400, FigureHeight) { Focus = Anchor.Bottom };
    readonly Text teachername = new("", Theme.Large, Theme.Oxblood) { Face = FontFace.Brush, Wrap = false, Grow = 1 };
    readonly Text dialogueText = new("", 42) { Grow = 1, LineSpacing = 1.4f, ShrinkToFit = true };
    readonly GameButton nextButton = GameButton.Small("下一步", Next, Skins.Red), skipButton = GameButton.Small("跳过此课", Skip);
    readonly Text prompt = new("请点击亮处", Theme.Small, Theme.Vermilion) { Anchor = Anchor.Center, Wrap = false };
    readonly Node finger = new() { IgnoresPointer = true };
    M_S_TutorDetail step = null!;

    public TutorPage()
    {
        KeyPressed = TakeKey;
        nextButton.Shortcut = Key.Enter;
        nextButton.BindKey(Key.Space, Next);
        nextButton.ReadsOn = true;
        // The next button's place stays taken, or a player who clicks on quickly would find the skip button under his pointer.
        var wayOn = new Stack { nextButton, prompt }.Sized(190, 68);
        var words = new Panel(8) { new HBox(28) { teachername, skipButton, wayOn }, dialogueText }.Padded((420, 36, 56, 30));
        dialogueNode.Add(words.Sized(BoxWidth, BoxHeight).Anchored(Anchor.Bottom), touxiangImg.Anchored(Anchor.BottomLeft, 16, -14));
        var hand = finger.Add(new Picture(PictureFolder.Marks.PathOf("Finger"), FingerSize, FingerSize).At(0, 0, Anchor.Top));
        hand.Animate(1, time => hand.Position = new(0, 14 * MathF.Sin(time * MathF.Tau))).Eased(Ease.Linear).Looped();
        Add(guide, dialogueNode, finger);
    }

    /// <summary>Where the player is asked to click: on the game, or on the next button. Nowhere while the page waits.</summary>
    public Vector2? WayOn => !dialogueNode.Active ? null : nextButton.Active ? nextButton.Bounds.Center : guide.target.Box.Center;

    /// <summary>The step names something that isn't there.</summary>
    public bool IsLost { get; private set; }

    public static void Next() => GameTutor.Next();

    public static void Skip() => GameTutor.Skip();

    public void Init(M_S_TutorDetail detail)
    {
        step = detail;
        var teacher = M_S_WuJiang.GetEntity(detail.f_character);
        teachername.Value = teacher?.FullName() ?? "";
        touxiangImg.Path = teacher?.BanShen();
        skipButton.Active = detail.f_has_skip;
    }

    public void Point(Spot spot)
    {
        if ((!Active || !dialogueNode.Active || IsLost) && !step.f_is_keep_front) guide.Init();
        Show(spot, isLost: false);
    }

    /// <summary>Shows nothing and lets nothing through, while the screen is on its way to the target.</summary>
    public void Wait()
    {
        Active = true;
        guide.Opacity = 0;
        guide.IsOpen = false;
        dialogueNode.Active = false;
        finger.Active = false;
    }

    public void OfferWayOn() => Show(default, isLost: true);

    public void Hide() => Active = false;

    /// <summary>Below a highlight in the upper half and above one in the lower, and to a side where that leaves more of it free.</summary>
    static Vector2 PlaceBeside(Rect box)
    {
        float top = Edge, bottom = Stage.Height - FigureHeight - Edge;
        // A list or a whole window can't be left free; what matters in it stands at its top.
        float[] rows = box.IsEmpty || box.Height > Stage.Height / 2 ? [bottom]
            : box.Center.Y < Stage.Height / 2 ? [bottom, top]
            : [top, bottom];
        float[] columns = [(Stage.Width - BoxWidth) / 2, Edge, Stage.Width - BoxWidth - Edge];
        float Hidden(Vector2 corner)
        {
            var part = new Rect(corner, new(BoxWidth, FigureHeight)).Intersect(box);
            return part.Width * part.Height;
        }
        return rows.SelectMany(y => columns.Select(x => new Vector2(x, y))).MinBy(Hidden);
    }

    void Show(Spot spot, bool isLost)
    {
        IsLost = isLost;
        Active = true;
        dialogueNode.Active = true;
        guide.Opacity = 1;
        guide.target = spot;
        // A step that waits for nothing only shows: a click there would lead away from the lesson.
        guide.IsOpen = step.f_isclick || step.f_key != "" && !step.f_next_hold;
        finger.Active = step.f_isclick && !isLost;
        prompt.Active = finger.Active;
        nextButton.Active = !finger.Active;
        dialogueText.Value = GameTutor.GetText(step.f_dialogue) + (isLost ? "\n" + TargetGone.Colored(Theme.Faded) : "");
        dialogueNode.At(PlaceBeside(spot.Box));
        PointFingerAt(spot.Box);
    }

    /// <summary>Its tip lies on the target, but beside the caption.</summary>
    void PointFingerAt(Rect box)
    {
        var isFromAbove = box.Bottom + FingerSize > Stage.Height;
        finger.Rotation = isFromAbove ? 180 : 0;
        finger.At(box.Center + box.Size * new Vector2(0.3f, isFromAbove ? -0.1f : 0.1f));
    }

    /// <summary>No key gets past but the digit that stands on the choice under the finger.</summary>
    bool TakeKey(KeyPress press) =>
        !(finger.IsShown && guide.target.Target is Button { Shortcut: >= Key.Digit1 and <= Key.Digit9 } choice
            && choice.IsShortcut(press));
}
