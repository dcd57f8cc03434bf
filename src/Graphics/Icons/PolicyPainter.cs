/*
 * Registers three groups of policy pictures under one folder, each group on a scroll with a mount
 * of its own colour: blue, green or red. The constructor picks a subject for each policy name,
 * reusing emblems and motifs drawn elsewhere, and Edicts wraps the subjects before they are added.
 */
using static Fenggu.Graphics.Icons.Sketch;

namespace Fenggu.Graphics.Icons;

/// <summary>The policies: what each is about, in front of the edict that orders it.</summary>
sealed class PolicyPainter : IconPainter
{
    public PolicyPainter()
    {
        var emblems = AbilityPainter.Emblems;
        Add(PictureFolder.Policies, Edicts(Blue, new()
        {
            ["整备政令"] = emblems["内政"], ["改善岁出"] = Implements.Balance, ["开通要道"] = Implements.Wheel, ["地区振兴"] = Architecture.Stall(Red),
            ["掌握人心"] = Vessels.Goblet, ["通关文牒"] = Books.Letter, ["户籍整理"] = emblems["经史"], ["加强警备"] = emblems["警备"],
            ["增设驿站"] = Put(new Horse(Coat.Dun, Gait.Gallop[1]) { Trappings = Red }.Paint, 4, 80, 0.86f),
        }));
        Add(PictureFolder.Policies, Edicts(Green, new()
        {
            ["兴修水利"] = Implements.WaterWheel, ["招民垦荒"] = emblems["农垦"], ["稻麦两熟"] = Nature.Sheaf,
            ["灌溉"] = Put(Nature.Ear(Green.Pale(0.3f)), 0, -8, 0.9f) + Put(Nature.Waves, 0, 62),
            ["养殖畜牧"] = Put(new Horse(Coat.Bay, Gait.Standing).Paint, -12, 86, 0.92f),
            ["军屯农"] = Crossed(Implements.Hoe, Arms.Spear),
        }));
        Add(PictureFolder.Policies, Edicts(Red, new()
        {
            ["身先士卒"] = Arms.Banner(Red), ["军制改革"] = Treasures.Tally, ["兵站改革"] = emblems["筹集"], ["查察要塞"] = Architecture.Watchtower,
            ["巩固城防"] = emblems["守关"], ["狩猎大赛"] = Pair(Goods.Pelt, Arms.Archery), ["披坚执锐"] = Arms.Cuirass,
            ["步兵强化"] = emblems["步兵"], ["弓兵强化"] = emblems["弓兵"], ["骑兵强化"] = emblems["骑兵"],
        }));
    }

    /// <summary>
    /// Builds a new table under the same names. The scroll is given a motif that draws nothing, and
    /// + lays the subject over it at 0.8, shifted 4 right and 14 down; the result is only painted
    /// once it receives a pen.
    /// </summary>
    static Dictionary<string, Motif> Edicts(Color mount, Dictionary<string, Motif> subjects) =>
        subjects.ToDictionary(policy => policy.Key, policy => Put(Books.Scroll(mount, _ => { }), 0, -6) + Put(policy.Value, 4, 14, 0.8f));
}
