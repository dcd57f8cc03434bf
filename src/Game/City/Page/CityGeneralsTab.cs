namespace Fenggu.Game;

/// <summary>The generals who serve in a city.</summary>
public sealed class CityGeneralsTab : WuJiangScrollView<CityWuJiangOption>
{
    const int FirstWidePage = 4;

    static readonly string[][] ColumnPages =
    [
        ["评价", "职别", "身份"], ["官职", "官阶", "忠诚"], ["军事", "内政", "谋略"], ["文才", "武艺"],
        ["部曲", "士气"], ["字", "年龄"], ["性别", "亲密"],
    ];

    public void InitWuJiang(M_S_City city)
    {
        Init(city.GetWuJiangs(), (index, person, row) => row.Init(person, index));
        var place = 0;
        foreach (var (page, columns) in ColumnPages.Index())
            foreach (var column in columns)
                if (page < FirstWidePage) AddItem(page, place++, column);
                else AddItem(page, place++, column, column, SortSize.中);
    }
}
