using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>The boards of a machine's features as steps of a task: each opens, waits for its press or its time, and is gone when the step ends.</summary>
public class AskingBoards : Component
{
    private const float AmountSize = 104;
    private const float AfterJump = .5f;

    private readonly FeatureBoards _boards;
    private readonly ISlotGameManager _hub;
    private readonly EasingTimer _timer;
    private readonly FeatureBoard _jackpot;
    private readonly Image _token;
    private bool _isPressed;

    /// <param name="figure">A picture of the machine's own, beside a jackpot.</param>
    public AskingBoards(Node screen, SlotTheme theme, ISlotGameManager hub, string figure)
        : base(new Node(screen, "board-logic"))
    {
        _hub = hub;
        _boards = new FeatureBoards(screen, theme);
        _timer = new EasingTimer(new Node(Node, "wait"));
        _jackpot = AddResult("jackpot", figure, "slot_jackpot", "");
        _token = new FittedImage(_jackpot.Node.Box("token", 650, 300, 170, 190), World.Art.White);
    }

    /// <param name="title">Key of the title, as is the caption.</param>
    public FeatureBoard AddStart(string name, string figure, string title, string caption, string button = "slot_start") =>
        Listen(_boards.Add(name, figure, title, caption, button));

    public FeatureBoard AddNotice(string name, string figure, string title, string caption, bool isAmount = false) =>
        isAmount ? _boards.Add(name, figure, title, caption, null, AmountSize) : _boards.Add(name, figure, title, caption, null);

    public FeatureBoard AddResult(string name, string figure, string title, string caption)
    {
        var board = Listen(_boards.Add(name, figure, title, caption, "collect", AmountSize));
        _ = new NumberAnimation_UGUI(board.Number.Node);
        return board;
    }

    /// <summary>Shows a number, if there is one, until the button is pressed.</summary>
    public IEnumerator<Wait> Ask(FeatureBoard board, decimal? number = null, float readyAfter = 0)
    {
        Write(board, number);
        yield return Wait.For(AwaitPress(board, readyAfter, null));
        yield return Close(board);
    }

    public IEnumerator<Wait> Tell(FeatureBoard board, decimal number, float seconds)
    {
        Write(board, number);
        _boards.Open(board);
        yield return Seconds(seconds);
        yield return Close(board);
    }

    /// <summary>Counts an amount up, sends the collect request at the press and stays until it is answered.</summary>
    public IEnumerator<Wait> Collect(FeatureBoard board, decimal amount, float rollTime, float readyAfter = 0, float? collectsItselfAfter = null)
    {
        var number = board.Number.Node.Get<NumberAnimation_UGUI>()!;
        number.SetNumber(0, amount, rollTime, true, null, false);
        yield return Wait.For(AwaitPress(board, readyAfter, collectsItselfAfter));
        _hub.gameNetworkBase.SendCollectRequest();
        if (number.Enabled)
        {
            number.SetNumberImmediately(amount, false);
            yield return Seconds(AfterJump);
        }

        yield return Wait.Until(() => _hub.gameNetworkBase.bReceiveCollectResponse);
        yield return Close(board);
    }

    /// <summary>The same for a jackpot, which the voice calls by its name.</summary>
    public IEnumerator<Wait> CollectJackpot(string name, decimal amount, float rollTime, float readyAfter = 0, float? collectsItselfAfter = null)
    {
        int level = JackpotNames.LevelIn(name);
        _jackpot.Caption.Text = level < 0 ? "" : Wording.Of("slot_named_jackpot", JackpotNames.All[level]);
        _token.Enabled = level >= 0;
        if (level >= 0)
        {
            _token.Picture = World.Art["slot-kit/token-" + TokenKit.Names[level + 1]];
            _hub.soundSystemCommon_Slot.Play(JackpotNames.Voices[level]);
        }

        return Collect(_jackpot, amount, rollTime, readyAfter, collectsItselfAfter);
    }

    private static void Write(FeatureBoard board, decimal? number) => board.Number.Text = number?.ToString("N0", CultureInfo.InvariantCulture) ?? board.Number.Text;

    private FeatureBoard Listen(FeatureBoard board)
    {
        board.Go!.AddClick(() =>
        {
            _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_PressButton);
            _isPressed = true;
            board.Go.Interactable = false;
        });
        return board;
    }

    private IEnumerator<Wait> AwaitPress(FeatureBoard board, float readyAfter, float? goesByItselfAfter)
    {
        _isPressed = false;
        _boards.Open(board);
        if (readyAfter > 0)
        {
            board.Go!.Interactable = false;
            yield return Seconds(readyAfter);
            board.Go.Interactable = true;
        }

        if (goesByItselfAfter is { } seconds)
        {
            _timer.SetInformationWithCallback(seconds, true, false, () => _isPressed = true);
        }

        yield return Wait.Until(() => _isPressed);
        _timer.Cancel();
        board.Go!.Interactable = false;
    }

    private Wait Close(FeatureBoard board)
    {
        _boards.Close(board);
        return Wait.While(() => board.Node.Active);
    }

    private Wait Seconds(float seconds)
    {
        _timer.SetInformationWithCallback(seconds, true, false, null);
        return Wait.While(() => _timer.Enabled);
    }
}
