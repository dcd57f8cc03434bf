namespace Fenggu.Game;

// What carries a quiz from its engine to its window and back.
public partial class MissionIIPlus
{
    /// <summary>One page of a quiz. The engine fills the same record again for every page.</summary>
    public sealed class QA
    {
        /// <summary>The mission's name.</summary>
        public string title = "";

        /// <summary>The chain in progress, and whether it is one of the endings.</summary>
        public string eventname = "";
        public bool isEnding;

        /// <summary>The stage, of so many.</summary>
        public int index, max;

        /// <summary>The question, whom it shows, and its answers.</summary>
        public string q = "";
        public M_S_WuJiang? face;
        public List<Answer> a = [];

        /// <summary>The mission's progress in percent, and what this page has added.</summary>
        public int progress, progressup;

        /// <summary>The progress that each ending needs, lowest first, and the place among them of the one reached so far.</summary>
        public List<int> thresholds = [];
        public int progressrank;

        public bool hasprogress = true;

        /// <summary>The window stays open for this page.</summary>
        public bool qawindow = true;

        /// <summary>The quiz is over.</summary>
        public bool showResult;

        /// <summary>The coins that the last answer threw, if any.</summary>
        public QAJudgeInfo? judgeInfo;
    }

    /// <summary>An answer on offer: its number on the page, the index of its step in the chain, and its words.</summary>
    public sealed record Answer(int i, int id, string label)
    {
        /// <summary>The most progress it can bring; only shown.</summary>
        public int progress { get; init; }

        /// <summary>Scales the rating of an opponent whom the answer names.</summary>
        public float percent { get; init; } = 1;

        /// <summary>What it tests and costs, and a picture for that.</summary>
        public string hint { get; init; } = "";
        public string? icon { get; init; }
    }

    /// <summary>A throw of coins.</summary>
    public sealed class QAJudgeInfo
    {
        /// <summary>The chance of each coin.</summary>
        public int onePrecent;

        public int totalProgress;
        public string attrName = "";
        public MissionAttr attr;
        public List<bool> results = [];

        /// <summary>The good coins that a success needs, and a great one; 0 where the throw knows none.</summary>
        public int successQty, bigSuccessQty;

        public int Hits => results.Count(isGood => isGood);
    }
}
