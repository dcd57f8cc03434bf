namespace Fenggu.Game;

/// <summary>任务问答: one question or option in the quiz of a faction mission.</summary>
[Table]
public sealed partial class M_G_MissionIIQA
{
    /// <summary>The mission whose quiz it belongs to.</summary>
    [Indexed, Names(typeof(M_G_MissionII))] public partial string f_mission { get; set; }

    /// <summary>Kind of the event; read on its first question only.</summary>
    public partial QAEventType f_event_type { get; set; }

    /// <summary>The event it belongs to, unique within the mission.</summary>
    public partial string f_eventname { get; set; }

    /// <summary>Position in the event; 0 is the first question.</summary>
    public partial int f_event_index { get; set; }

    /// <summary>Question or option.</summary>
    public partial QAType f_type { get; set; }

    /// <summary>The question or the option's label, with "[var=key]" placeholders.</summary>
    public partial string f_dialogue { get; set; }

    /// <summary>What choosing the option does.</summary>
    public partial QADealType f_main_dealtype { get; set; }

    /// <summary>Text parameters of the main action.</summary>
    public partial List<string> f_maindeal_param_str { get; set; }

    /// <summary>Whole parameters of the main action.</summary>
    public partial List<int> f_maindeal_param_int { get; set; }

    /// <summary>Real parameters of the main action.</summary>
    public partial List<float> f_miandeal_param_float { get; set; }

    /// <summary>Positions of a question's options, or of the questions an option may lead to.</summary>
    public partial List<int> f_main_deal_next { get; set; }

    /// <summary>Progress in percent: gained on reaching a question, only shown on an option.</summary>
    public partial int f_progress { get; set; }

    /// <summary>On a first question: the least progress at which the event or ending is played.</summary>
    public partial int f_require_progress { get; set; }

    /// <summary>Runs when the row is put on a page: fills variables, may hide the option.</summary>
    public partial QADealType f_pre_dealtype { get; set; }

    /// <summary>Text parameters of the pre-action.</summary>
    public partial List<string> f_predeal_param_str { get; set; }

    /// <summary>Whole parameters of the pre-action.</summary>
    public partial List<int> f_predeal_param_int { get; set; }

    /// <summary>Real parameters of the pre-action.</summary>
    public partial List<float> f_predeal_param_float { get; set; }

    /// <summary>The first side effect.</summary>
    public partial QADealType f_other1_dealtype { get; set; }

    /// <summary>Text parameters of the first side effect.</summary>
    public partial List<string> f_other1_param_str { get; set; }

    /// <summary>Whole parameters of the first side effect.</summary>
    public partial List<int> f_other1_param_int { get; set; }

    /// <summary>Real parameters of the first side effect.</summary>
    public partial List<float> f_other1_param_float { get; set; }

    /// <summary>The second side effect.</summary>
    public partial QADealType f_other2_dealtype { get; set; }

    /// <summary>Text parameters of the second side effect.</summary>
    public partial List<string> f_other2_param_str { get; set; }

    /// <summary>Whole parameters of the second side effect.</summary>
    public partial List<int> f_other2_param_int { get; set; }

    /// <summary>Real parameters of the second side effect.</summary>
    public partial List<float> f_other2_param_float { get; set; }

    /// <summary>The third side effect.</summary>
    public partial QADealType f_other3_dealtype { get; set; }

    /// <summary>Text parameters of the third side effect.</summary>
    public partial List<string> f_other3_param_str { get; set; }

    /// <summary>Whole parameters of the third side effect.</summary>
    public partial List<int> f_other3_param_int { get; set; }

    /// <summary>Real parameters of the third side effect.</summary>
    public partial List<float> f_other3_param_float { get; set; }

    /// <summary>Fame gained when an option leads to this question.</summary>
    public partial int f_mingsheng { get; set; }

    /// <summary>Prestige gained when an option leads to this question.</summary>
    public partial int f_weiwang { get; set; }
}
