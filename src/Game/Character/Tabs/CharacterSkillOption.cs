namespace Fenggu.Game;

/// <summary>The header of a group of skills, with how many of them a person has learned.</summary>
public sealed class CharacterSkillOption : Toggle
{
    public CharacterSkillOption(MissionAttr attr, M_S_WuJiang person, bool isChild) : base($"{attr}")
    {
        AccessibleName = $"{attr}";
        Skin = Skins.Card;
        OnSkin = Skins.ChosenCard;
        Grow = 1;
        Padding = (0, 0, 0, 50);
        Label.Face = FontFace.Brush;
        Label.FontSize = 50;
        var skills = M_G_Skill.FindEntities(skill => skill.f_attrtype == attr);
        var count = $"（{skills.Count(skill => person.ShowsSkill(skill, isChild))}/{skills.Count}）";
        Add(new Text(count, Theme.Small, Theme.Faded) { Wrap = false }.Anchored(Anchor.Bottom, y: 36));
    }
}
