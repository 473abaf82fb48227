namespace Kavora.Games.G025;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G025_GameData(Node node) : RoundData<Gs.G025ExtraInfo>(node)
{
    /// <summary>A reply without a record leaves the last one.</summary>
    public override void Take(Gs.G025ExtraInfo? info)
    {
        if (info is not null)
        {
            base.Take(info);
        }

        TakeLights();
    }
}
