namespace Fenggu.Game;

/// <summary>阵形: a formation's ground, modifiers and skills.</summary>
public sealed class ZhenXingWindow : Window
{
    public void Init(M_G_ZhenXing zhenXing, M_S_WuJiang? wuJiang, bool Zisi = false)
    {
        Title = zhenXing.f_showname;
        var modifiers = new Grid(3, Theme.Gap)
        {
            new Field("地形", zhenXing.f_type), new Field("攻击", zhenXing.f_gongji), new Field("守备", zhenXing.f_shoubei),
            new Field("射击", zhenXing.f_sheji), new Field("破坏", zhenXing.f_pohuai), new Field("机动", zhenXing.f_jidong),
        };
        var skills = zhenXing.f_skills.Select(skill => new SkillSprite().With(badge =>
        {
            if (wuJiang == null) badge.init(skill, wuJiangs: []);
            else badge.init(skill, wuJiang, Zisi);
        }));
        var plan = new Picture(zhenXing.IconSprite(), 220, 220);
        var description = new HBox(36) { plan, new Text(zhenXing.f_desc) { LineSpacing = 1.6f }.Grown() };
        Body.Add(description, new Well { modifiers }, new Section("技能") { new HBox(14) { skills } });
    }
}
