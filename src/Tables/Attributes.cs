namespace Fenggu.Tables;

public enum Family { Static, Saved, Scenario, Import, Grid }
