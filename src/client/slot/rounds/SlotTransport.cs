using System.Net;
using Google.Protobuf;

namespace Kavora.Client;

/// <summary>
/// Carries the requests of the running machine. When the network stays away the player is told so; signing in again brings the round back
/// as the server has it, so that it is played and paid exactly once.
/// </summary>
public static class SlotTransport
{
    private const string RequestRoot = "/game/";
    private const string Entry = "entry";

    /// <summary>How often the request to settle a round is repeated: hardly, since the machine opens all the same.</summary>
    private const int SkipRetries = 1;

    private static int _requests;

    /// <summary>A machine's own part of its next spin; used once.</summary>
    public static Action<Gs.APISpinRequest>? NextInput { get; set; }

    /// <summary>Tells testers that a long feature still goes on.</summary>
    internal static int Replies { get; private set; }

    /// <summary>A request is out.</summary>
    internal static bool IsAnswerDue => _requests > 0;

    private static Gs.EnumSlotType Slot => (Gs.EnumSlotType)GameData.Instance.GetCurrentGameID();

    private static SlotGameNetworkBase? Link => GameManager.Instance!.GetMainGameSystem().currentSlotGameManager?.gameNetworkBase;

    /// <summary>The way into a machine. A round that has kept the player out is settled first.</summary>
    public static StepTask? Open(Action<ArrayBuffer> entered)
    {
        return StuckRound.Begin() ? CoroutineRunner.Run(SettleAndEnter(TakeFilled)) : Enter(TakeFilled);

        void TakeFilled(ArrayBuffer reply) => entered(Filled(reply));
    }

    /// <summary>Asks once more how the player stands, for a machine that may do without an answer.</summary>
    public static StepTask? Enter(Action<ArrayBuffer> entered) => CoroutineRunner.Run(EntrySteps(entered));

    /// <param name="betIndex">Place in the bottom bar's list.</param>
    /// <param name="answered">A game that runs in the scripts takes the reply itself; otherwise its link does.</param>
    public static void Spin(int betIndex, Action<ArrayBuffer>? answered = null)
    {
        var request = new Gs.APISpinRequest { SlotType = Slot, BetLevel = betIndex + 1 };
        NextInput?.Invoke(request);
        NextInput = null;
        Link!.bReceiveSpinResponse = false;
        Ask("spin", request, (link, reply) =>
        {
            (answered ?? link.FetchSpinResponseArrayBuffer)(reply);
            PassOn(Gs.APISpinResponse.Parser.ParseFrom(reply.Bytes).BatchPopList);
        });
    }

    public static void Collect()
    {
        Link!.bReceiveCollectResponse = false;
        Ask("collect", new Gs.APICollectRequest { SlotType = Slot }, static (link, reply) =>
        {
            link.FetchCollectResponseArrayBuffer(reply);
            PassOn(Gs.APICollectResponse.Parser.ParseFrom(reply.Bytes).BatchPopList);
        });
    }

    /// <summary>Tells the player that the round cannot go on, and signs him in again.</summary>
    internal static void GiveUp(string step, Exception error)
    {
        StuckRound.Fail();
        GameManager.Instance?.NotifyLogout(Describe(step, new Cs.ErrorResponse { ErrorMsg = error.Message }));
    }

    /// <summary>What a round has changed in the lobby's features, such as missions.</summary>
    private static void PassOn(ByteString records) => NetworkManager.DispatchPopListTs(new ArrayBuffer(records.ToByteArray()));

    /// <summary>A reply for a machine that was left meanwhile is dropped: the server has it, and the player comes back to it.</summary>
    private static void Ask(string name, IMessage request, Action<SlotGameNetworkBase, ArrayBuffer> answered)
    {
        var asker = Link;
        CoroutineRunner.Run(Steps(name, request, reply =>
        {
            if (asker.Exists())
            {
                answered(asker, reply);
            }
        }));
    }

    private static IEnumerator<Wait> EntrySteps(Action<ArrayBuffer> entered) => Steps(Entry, new Gs.APIEntryRequest { SlotType = Slot }, entered);

    /// <summary>Whatever becomes of the first request, not every server knowing it, the machine opens: the entry tells how round and coins stand.</summary>
    private static IEnumerator<Wait> SettleAndEnter(Action<ArrayBuffer> entered)
    {
        var skip = new Gs.APISkipReconnectRequest { SlotType = Slot, SkipToGame = Gs.EnumGameType.GameBase };
        var request = new RepeatedRequest(LobbyTransport.Prepare(RequestRoot + "skip", skip.ToByteArray(), "Slot"), "skip");
        yield return Wait.For(request.Send(SkipRetries));
        if (!request.IsStale)
        {
            yield return Wait.For(EntrySteps(entered));
        }
    }

    private static IEnumerator<Wait> Steps(string name, IMessage request, Action<ArrayBuffer> answered)
    {
        var handle = LobbyTransport.Prepare(RequestRoot + name, request.ToByteArray(), "Slot");
        var repeated = new RepeatedRequest(handle, name) { ReportsPing = true };
        _requests++;
        try
        {
            yield return Wait.For(repeated.Send(NetworkConfig.HTTP_INTERFACE_RETRY_COUNT_MAX));
        }
        finally
        {
            _requests--;
        }

        if (repeated.IsStale)
        {
            yield break;
        }

        if (repeated.IsUnanswered)
        {
            GameManager.Instance!.NotifyLogout(
                repeated.Retries > 0 ? Errors.SlotRetryError((long)handle.StatusCode) : Errors.SlotNetworkError((long)handle.StatusCode, handle.Error));
        }
        else if (handle.IsHttpError)
        {
            Refuse(name, handle);
        }
        else
        {
            Take(name, handle.ReceivedData ?? new ArrayBuffer(null), answered);
        }
    }

    /// <summary>The server has played a round whose reply cannot be read; signing in again brings it back.</summary>
    private static void Take(string name, ArrayBuffer reply, Action<ArrayBuffer> answered)
    {
        Replies++;
        try
        {
            if (name == Entry)
            {
                answered(reply);
                return;
            }

            answered(Filled(reply));
            StuckRound.GoOn();
        }
        catch (Exception error)
        {
            App.World.Log.Exception(error);
            GiveUp(name, error);
        }
    }

    /// <summary>An empty reply would read as a round of zeros.</summary>
    private static ArrayBuffer Filled(ArrayBuffer reply) => reply.Count > 0 ? reply : throw new InvalidDataException("the reply is empty");

    private static void Refuse(string name, PostRequestHandle handle)
    {
        if (handle.StatusCode == HttpStatusCode.Unauthorized)
        {
            GameManager.Instance!.NotifyLogout(Errors.LobbyUnauthorized);
            return;
        }

        var error = LobbyTransport.ReadError(handle);
        if (error.ErrorCode == Cs.EnumErrorCode.MachineCollectGameEmpty)
        {
            Link?.FindNothingToCollect();
            return;
        }

        StuckRound.Fail();
        GameManager.Instance!.NotifyLogout(Describe(name, error));
    }

    private static Errors Describe(string name, Cs.ErrorResponse error) =>
        Errors.SlotError(
            (int)error.ErrorCode, error.ErrorMsg, error.ErrorMsg, name, GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.GameName);
}
