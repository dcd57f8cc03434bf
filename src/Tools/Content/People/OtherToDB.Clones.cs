namespace Fenggu.Tools;

// Persons of the main story who fight like a historical one.
static partial class OtherToDB
{
    static readonly (string Name, string Surname, string Given, string Model)[] Clones = [("刘崇2", "刘", "崇", "鄂焕")];

    public static void CreateZhuXianNPC()
    {
        foreach (var (name, surname, given, modelName) in Clones)
        {
            if (M_G_WuJiang.GetEntity(modelName) is not { Abilities: { } modelAbilities } model)
            {
                Log.Warning("无武将:" + modelName);
                continue;
            }
            var clone = M_G_WuJiang.NewEntity();
            clone.f_name = name;
            clone.f_xing = surname;
            clone.f_ming = given;
            clone.f_type = NPCType.NPC;
            foreach (var rating in M_G_Attribute.Ratings) clone.Set(rating.f_dbname, rating.In(model));
            var abilities = modelAbilities.Duplicate();
            abilities.f_name = name;
            abilities.f_wujiang = clone;
            foreach (var skill in M_G_WuJiangSkill.By_wujiang(model).ToList())
                PersonRows.AddSkill(clone, skill.f_skillname, skill.f_islearn);
        }
    }
}
