using System.Text;

namespace Fenggu.Game;

/// <summary>A growing text. Adding to it changes it; no copy is made.</summary>
public sealed class MyString(string str)
{
    readonly StringBuilder _Str = new(str);

    public static MyString operator +(MyString a, string b) => a.Append(b);

    public MyString Append(string a)
    {
        _Str.Append(a);
        return this;
    }

    public override string ToString() => _Str.ToString();
}
