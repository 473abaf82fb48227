namespace Kavora.Client;

public abstract partial class NumberAnimation_Base
{
    /// <summary>Above so many digits the amount is divided and gets this unit. A list of these goes from small to large.</summary>
    public readonly record struct UnitChange(int m_iChangeLenght, long longDivisor, string m_sUnit);
}
