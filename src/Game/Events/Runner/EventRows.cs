namespace Fenggu.Game;

/// <summary>What the rows of an event say by themselves, without a look at the world.</summary>
public static class EventRows
{
    extension(M_S_GameEventDetail line)
    {
        public int Following => line.f_next == 0 ? line.f_index + 1 : line.f_next;
    }

    extension(M_S_GameEventTiaoJian test)
    {
        /// <summary>The rulers as they are written.</summary>
        public string[] Named =>
            test.f_is_batch && test.f_tiaojian_type != GameEventTiaoJianType.武将势力 ? test.f_jieguo_str.Split('|') : [test.f_jieguo_str];

        /// <summary>Everybody whose rule the test means.</summary>
        public IEnumerable<string> Rulers => !test.f_is_jiazu ? test.Named
            : test.f_is_batch ? M_G_JiaZu.All.Where(family => family.f_chengyuans.IsIntersect(test.Named))
                .SelectMany(kin => kin.f_chengyuans)
            : M_G_JiaZu.Of(test.f_jieguo_str)?.f_chengyuans ?? [];

        public bool AdmitsRuler(string? ruler) => test.Agrees(ruler != null && test.Rulers.Contains(ruler));

        public bool Admits(int value) => test.Compares(value, test.f_jieguo_int);

        public bool Admits(string value) => test.Agrees(value == test.f_jieguo_str);

        public bool Admits(bool value) => test.Admits(value ? "TRUE" : "FALSE");

        public bool Agrees(bool isSame) => test.f_fuhao == (isSame ? "==" : "!=");

        public bool Compares(int value, int target) => test.f_fuhao switch
        {
            ">" => value > target,
            "<" => value < target,
            ">=" => value >= target,
            "<=" => value <= target,
            _ => test.Agrees(value == target),
        };
    }
}
