namespace Fenggu.Game;

// The page's three columns, and the question about guidance.
public sealed partial class NewGamePage
{
    static GameButton LargeButton(string caption, Action clicked, Skin skin) =>
        new(caption, clicked, skin) { Height = 124, Label = { Face = FontFace.Brush, FontSize = 60, LetterSpacing = 8 } };

    VBox Likeness()
    {
        TouXiang.Add(GameButton.Small("更换头像", ChangeTouXiang, Skins.Dark).Anchored(Anchor.Bottom, y: -28));
        var plate = new Lacquer(6)
        {
            Lacquer.Caption(role.f_showname, 64).Aligned(Align.Center),
            new Text(role.f_desc, Theme.Small, Theme.Cream),
        };
        return new(12) { TouXiang, plate.Sized(PersonBanner.Breadth) };
    }

    VBox Identity() => new(44)
    {
        names,
        new Section("身份")
        {
            new Well(64)
            {
                Justify = Align.Center,
                Children =
                {
                    new Field("性别", NewGameOption.Row([Sex.男, Sex.女], info.sex, ChangeSex)),
                    new Field("职业", NewGameOption.Row(role.f_zhiyes, info.zhiYe, chosen => info.zhiYe = chosen)),
                    new Field("性格", string.Join(" · ", role.f_xingges)),
                },
            }.Grown(),
        }.Grown(),
        new Section("特长") { new TeChangSprite().Init(role.f_techang1), new TeChangSprite().Init(role.f_techang2) },
    };

    VBox Prospects()
    {
        var buttons = new Grid(2, 14) { GameButton.Small("重掷能力", RandomNengLi), GameButton.Small("详细资质", ShowDetailAttribute) };
        var abilities = new Section("能力") { ratings, buttons };
        abilities.Head.Add(TotalValue);
        return new(Theme.Gap) { abilities.Grown(), new Section("投效") { faction }, NewGameButton, UnlockObj };
    }

    Window TutorConfirmNode()
    {
        var question = new Window { Title = "新手指引" };
        question.Body.Add(new Text("这一世是否需要新手指引？", 44) { Align = Align.Center, MinHeight = 160, VerticalAlign = Align.Center });
        question.Buttons.Add(("需要", () => StartGame(true)), ("不需要", () => StartGame(false)));
        return question;
    }
}
