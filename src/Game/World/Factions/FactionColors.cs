namespace Fenggu.Game;

/// <summary>The colours of factions by their founder's name; "ZhuJue0" to "ZhuJue9" are for those that the player founds.</summary>
public static class FactionColors
{
    static readonly (string Founders, int R, int G, int B)[] Houses =
    [
        ("曹操 曹丕 曹叡", 34, 34, 233), ("刘备 刘禅", 53, 120, 0), ("孙权 孙策 孙坚", 209, 0, 34),
        ("何进", 195, 161, 83), ("吕布", 50, 50, 50), ("袁术", 245, 156, 178), ("刘表", 22, 222, 223),
        ("金旋", 134, 66, 22), ("刘度", 246, 154, 99), ("赵范", 0, 113, 77), ("袁绍", 234, 229, 69),
        ("张角", 231, 140, 13), ("孔融", 197, 64, 122), ("陶谦", 198, 255, 129), ("公孙瓒", 242, 93, 0),
        ("公孙度 公孙康", 163, 133, 173), ("张杨 丁原", 64, 53, 128), ("张绣 张济", 171, 38, 77), ("董卓 李傕", 88, 88, 88),
        ("张鲁", 145, 212, 135), ("马腾 马超", 141, 101, 34), ("刘焉 刘璋", 20, 0, 104), ("孟获", 242, 79, 79),
        ("韩玄", 119, 0, 149), ("韩馥", 144, 0, 13), ("刘虞", 89, 13, 65), ("王朗", 157, 157, 157),
        ("严白虎", 115, 99, 61), ("刘繇", 0, 86, 152), ("司马懿", 138, 200, 42), ("张燕", 148, 38, 119),
        ("ZhuJue0", 138, 129, 0), ("ZhuJue1", 216, 66, 38), ("ZhuJue2", 190, 141, 174), ("ZhuJue3", 248, 156, 136),
        ("ZhuJue4", 230, 189, 117), ("ZhuJue5", 166, 255, 13), ("ZhuJue6", 113, 255, 251), ("ZhuJue7", 180, 64, 42),
        ("ZhuJue8", 255, 135, 110), ("ZhuJue9", 175, 134, 255),
    ];

    public static readonly IReadOnlyDictionary<string, Color> _colors = Houses
        .SelectMany(house => house.Founders.Split(' ').Select(founder => (founder, Color.Bytes(house.R, house.G, house.B))))
        .ToDictionary();

    public static Color? Of(string founder) => _colors.TryGetValue(founder, out var color) ? color : null;
}
