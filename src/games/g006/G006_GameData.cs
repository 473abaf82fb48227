namespace Kavora.Games.G006;

/// <summary>The round, and the machine's own record as the last reply told it.</summary>
public sealed class G006_GameData(Node node) : RoundData<Gs.G006ExtraInfo>(node)
{
    /// <summary>What the wheel that has been drawn pays, the smallest jackpot first.</summary>
    public List<string> vecRespinJpCurrPrize = [];

    /// <summary>What the wheel that comes next will pay, the smallest jackpot first.</summary>
    public List<string> vecRespinJpNextPrize = [];

    /// <summary>A reply without a record leaves the last one: a collect within a respin may have none, and the respin goes on.</summary>
    public override void Take(Gs.G006ExtraInfo? info)
    {
        if (info is null)
        {
            return;
        }

        base.Take(info);
        if (info.RespinJpCurrPrize.Count > 0)
        {
            vecRespinJpCurrPrize = [.. info.RespinJpCurrPrize];
        }

        if (info.RespinJpNextPrize.Count > 0)
        {
            vecRespinJpNextPrize = [.. info.RespinJpNextPrize];
        }
    }
}
