namespace Fenggu.Game;

public static partial class GameAutoBattle
{
    /// <summary>One army while a siege is worked out: up to three generals, their units, and the strengths that follow from both.</summary>
    public sealed class Army(List<M_S_WuJiang> wuJiangs)
    {
        /// <summary>Attack, defence, destruction of walls, shooting.</summary>
        public float att, def, pohuai, sheji;

        public bool isShouCheng;

        /// <summary>The durability of the wall it holds; 0 in the field.</summary>
        public int naijiu, maxnaijiu;

        public int maxbingli, bingli = MaxBingLi(wuJiangs);
        public int shiqi;
        public bool isattacker;
        public int deadbingli, kill;
        public M_G_ZhenXing zhenXing = M_G_ZhenXing.Of(ZhenXing.方阵);

        /// <summary>The commander comes first.</summary>
        public readonly List<M_S_WuJiang> WuJiangs = wuJiangs;

        public readonly List<M_S_BuQu> ArmyBuQus = [];

        readonly Staff staff = new(wuJiangs);

        /// <summary>The formation that the player gave it; without one it is drawn.</summary>
        public ZhenXing? Chosen { get; init; }

        public bool IsAlive => bingli > 0 || naijiu > 0;

        /// <summary>The most soldiers that any of the generals may lead.</summary>
        public static int MaxBingLi(List<M_S_WuJiang> wuJiangs) =>
            wuJiangs.Select(general => M_G_GuanJie.Of(general.IsRuler() ? GuanJie.一品 : general.f_guanjie).f_daibing).DefaultIfEmpty().Max();

        /// <summary>One of the formations that the generals know; the square when they know none.</summary>
        public static M_G_ZhenXing RandomZhenXing(List<M_S_WuJiang> wuJiangs) =>
            RandomA.Pick([.. wuJiangs.SelectMany(general => general.KnownFormations()).Distinct()]) ?? M_G_ZhenXing.Of(ZhenXing.方阵);

        /// <summary>Borrows its soldiers from the city, the kinds its generals lead best first; their own units come on top.</summary>
        public void SetBuQus(List<M_S_BuQu> cityBuQus)
        {
            ArmyBuQus.AddRange(WuJiangs.SelectMany(general => general.GetBuQus()));
            var need = bingli;
            var retinue = ArmyBuQus.GetTotalBingLi();
            var preferred = cityBuQus.Where(unit => unit.f_qty > 0)
                .OrderByDescending(unit => Skill(unit, shooting: true)).ThenByDescending(unit => unit.f_bingzhong.f_lv);
            foreach (var unit in preferred.TakeWhile(_ => need > 0))
            {
                var taken = Math.Min(unit.f_qty, need);
                ArmyBuQus.Add(Troops.Lend(unit, taken));
                need -= taken;
            }
            maxbingli += retinue;
            bingli += retinue;
        }

        public void SetBuQus(List<BuShuBuQu> cityBuQus) => ArmyBuQus.AddRange(cityBuQus
            .Where(choice => choice.qty > 0)
            .Select(choice => choice.buQu.f_city is null ? choice.buQu : Troops.Lend(choice.buQu, choice.qty)));

        /// <summary>Draws the formation and works out the four strengths.</summary>
        public void Count(BattleGround ground, int naiJiu, bool isAttacker)
        {
            isattacker = isAttacker;
            zhenXing = Chosen is { } chosen ? M_G_ZhenXing.Of(chosen) : RandomZhenXing(WuJiangs);
            isShouCheng = naiJiu > 0;
            naijiu = Math.Max(0, naiJiu);
            maxnaijiu = naijiu;
            att = Strength(ground, shooting: false, type => type.f_gongji + zhenXing.f_gongji);
            def = Strength(ground, shooting: false, type => type.f_shoubei + zhenXing.f_shoubei);
            pohuai = Strength(ground, shooting: false, type => type.f_pohuai + zhenXing.f_pohuai);
            sheji = Strength(ground, shooting: true, type => type.f_sheji + zhenXing.f_sheji);
        }

        public void MakeDamge(int damage) => kill += damage;

        public void BattleFinish() => new UnitSettlement(ArmyBuQus, wasPlayed: false).Run(deadbingli, kill, shiqi, deleteLent: true);

        float Strength(BattleGround ground, bool shooting, Func<M_G_BingZhong, int> arms)
        {
            var soldiers = ArmyBuQus.GetTotalBingLi();
            if (soldiers < 1) return 0;
            var skill = isShouCheng ? Ability("js_shouguan") : FieldSkill(ground, shooting, soldiers);
            var sum = skill + ArmyBuQus.Sum(unit => staff.Worth(skill, arms(unit.f_bingzhong)) * unit.f_qty);
            return sum / soldiers * staff.Siegecraft(isattacker);
        }

        float FieldSkill(BattleGround ground, bool shooting, int soldiers)
        {
            var onLand = ArmyBuQus.Sum(unit => Skill(unit, shooting) * unit.f_qty) / soldiers;
            return ground.other * onLand / ground.total + Ability("js_shuizhan") * ground.shui / ground.total;
        }

        float Skill(M_S_BuQu unit, bool shooting) => staff.Skill(unit.f_bingzhong, shooting);

        float Ability(string column) => staff[column];
    }
}
