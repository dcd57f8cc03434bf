namespace Fenggu.Game;

// The events in which the player may meet one famous man, with arms or with words.
public sealed class LSE_18_JieTing_Liu() : DebateEvent("街亭之战_刘", "马谡", winRow: 21, lossRow: 13);
public sealed class LSE_30_WeiGong_Cao() : DebateEvent("进封魏公_曹", "荀彧", winRow: 9, lossRow: 7);
public sealed class LSE_35_DingJunShan_Cao() : DuelEvent("定军山之战_曹", "黄忠", winRow: 12, lossRow: 11);
public sealed class LSE_37_FanCheng_Cao() : DuelEvent("樊城之战_曹", "关羽", winRow: 15, lossRow: 13);
public sealed class LSE_51_HuLaoGuan_Meng() : DuelEvent("虎牢关之战_盟", "华雄", winRow: 15, lossRow: 7);
public sealed class LSE_82_YiDaiZhao_Yuan() : DuelEvent("衣带诏_袁", "关羽", winRow: 9, lossRow: 10);
public sealed class LSE_93_WanCheng_Cao() : DuelEvent("宛城之战_曹", "胡车儿", winRow: 16, lossRow: 18);
