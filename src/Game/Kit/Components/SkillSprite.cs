namespace Fenggu.Game;

/// <summary>
/// A skill's chip: in the colour of its group where it is learned, an empty outline where it isn't. A click opens its window.
/// </summary>
public sealed class SkillSprite : Button
{
    static readonly Color Unlearned = new(0.5f, 0.5f, 0.5f);

    string _SkillName = "", _WuJiangName = "";
    bool _ZiSi;

    public SkillSprite()
    {
        Clicked = OnClick;
        Silent = true;
        Height = 60;
        MinWidth = 132;
        Padding = (22, 0);
        Skin = new(Art.ChipEdge, new Surface(Color.White.WithAlpha(0.25f), 8) { Picture = Art.ChipEdge });
        Label.FontSize = Theme.Small;
    }

    public static Color GetColor(MissionAttr attr) => attr switch
    {
        MissionAttr.军事 => Color.Bytes(237, 121, 0),
        MissionAttr.内政 => Color.Bytes(244, 194, 54),
        MissionAttr.谋略 => Color.Bytes(216, 109, 208),
        MissionAttr.文才 => Color.Bytes(83, 149, 231),
        MissionAttr.武艺 => Color.Bytes(236, 62, 62),
        _ => Color.Clear,
    };

    public void init(M_G_Skill Skill, M_S_WuJiang wuJiang)
    {
        init(Skill, [wuJiang]);
        Active = true;
    }

    public void init(M_G_Skill Skill, M_S_WuJiang wuJiang1, M_S_WuJiang? wuJiang2, M_S_WuJiang? wuJiang3) =>
        init(Skill, [.. new[] { wuJiang1, wuJiang2, wuJiang3 }.OfType<M_S_WuJiang>()]);

    /// <summary>Learned when any of them has it; a click shows the first who has, else the first of all.</summary>
    public void init(M_G_Skill Skill, List<M_S_WuJiang> wuJiangs)
    {
        var learner = wuJiangs.Find(person => person.HasSkill(Skill));
        _SkillName = Skill.f_name;
        _WuJiangName = (learner ?? wuJiangs.FirstOrDefault())?.f_name ?? "";
        Show(Skill, learner != null);
    }

    /// <summary>Only the look: what a click opens stays as it was.</summary>
    public void init(M_G_Skill Skill, bool isHave)
    {
        Show(Skill, isHave);
        Active = true;
    }

    /// <param name="zisi">The person is a child, whose skills count once they have come to light.</param>
    public void init(M_G_Skill Skill, M_S_WuJiang wuJiang, bool zisi)
    {
        _ZiSi = zisi;
        init(Skill, wuJiang);
        if (!zisi) return;
        var growth = M_S_ChildSkill.FindEntity(row => row.f_skill == Skill && row.f_child == wuJiang);
        Show(Skill, growth is { f_islearn: true, f_isshow: true });
    }

    public void SetNull()
    {
        _SkillName = "";
        _WuJiangName = "";
        Show(null, isLearned: false);
    }

    public void OnClick()
    {
        if (_SkillName == "") return;
        SE.Click.Play();
        var skill = M_G_Skill.Require(_SkillName);
        // Nobody, where a formation is looked at before the life begins.
        var person = M_S_WuJiang.GetEntity(_WuJiangName);
        GameWindow.ShowJiNengWindow().Init(skill, person, _ZiSi);
    }

    void Show(M_G_Skill? skill, bool isLearned)
    {
        Caption = skill?.f_showname ?? "";
        Label.Color = isLearned ? Theme.Cream : Unlearned;
        Background = Art.Tinted(Art.Chip, isLearned ? Pigment.Deep(GetColor(skill!.f_attrtype)) : Color.Clear);
    }
}
