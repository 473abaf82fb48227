/*
 * Finds the records that came along with a reply: the reply's command selects the parser, and the
 * PopList of the parsed record is returned. A command without an arm of its own gives an empty
 * list, and its reply is not parsed.
 */
namespace Kavora.Client;

/// <summary>Which replies carry records that the server pushes along with them.</summary>
internal static class PopLists
{
    /// <summary>
    /// Parsing happens during the call, not when the result is looped over. Each parser must fit
    /// its command, since protobuf bytes do not name their own type.
    /// </summary>
    public static IEnumerable<Ts.Request> Of(RequestResultInfo reply) => (Ts.EnumRequestCmd)reply.OldResponseCmdInt switch
    {
        Ts.EnumRequestCmd.CommandSendPlayerInfo => reply.Read(Ts.Player.Parser).PopList,
        Ts.EnumRequestCmd.CommandSendMailBox or Ts.EnumRequestCmd.CommandSendClaimedMail => reply.Read(Ts.MailBox.Parser).PopList,
        Ts.EnumRequestCmd.CommandSendPlayerIapResult => reply.Read(Ts.PlayerIAPResult.Parser).PopList,
        Ts.EnumRequestCmd.CommandSendGetFreeCoinResult => reply.Read(Ts.GetFreeCoinResult.Parser).PopList,
        Ts.EnumRequestCmd.CommandSendCollectMiniGameResult => reply.Read(Ts.MiniGameInfo.Parser).PopList,

        // A deletion may be answered with its bare record.
        Ts.EnumRequestCmd.CommandSendCustomControlResult => reply.ReadIfAny(Ts.CustomControlResult.Parser)?.PopList ?? [],
        Ts.EnumRequestCmd.CommandSendOneTimeOfferInfo => reply.Read(Ts.OneTimeOfferResponse.Parser).PopList,
        Ts.EnumRequestCmd.CommandMissionCollect => reply.Read(Ts.MissionCollectResponse.Parser).PopList,
        Ts.EnumRequestCmd.CommandWeeklyMissionCollect => reply.Read(Ts.WeeklyMissionCollectResponse.Parser).PopList,
        Ts.EnumRequestCmd.CommandLuckySpin => reply.Read(Ts.LuckySpinAck.Parser).PopList,
        Ts.EnumRequestCmd.CommandLuckySpinCollect => reply.Read(Ts.LuckySpinCollectAck.Parser).PopList,
        _ => [],
    };
}
