namespace Fenggu.Game;

/// <summary>The choice that a group of <see cref="MyToggle"/> buttons shares, and which of them can't be chosen.</summary>
public class ToggleInfo(int current, List<int> disabledList)
{
    public virtual bool IsDisabled(int index) => disabledList.Contains(index);

    public virtual bool IsSelected(int index) => index == current;

    public virtual void SetCurrent(int index) => current = index;

    public int GetValue() => current;
}
