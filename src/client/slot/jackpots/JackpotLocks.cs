using System.Numerics;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>Locks each jackpot bar below a bet of its own. A press on a locked bar asks for that bet.</summary>
public sealed class JackpotLocks
{
    private const string Lock = "lock";
    private const string Unlock = "unlock";
    private const float LockSize = 28;

    /// <summary>Places in the list of bets, from 1, for a machine that names none.</summary>
    private static readonly int[] JACKPOT_SEGMENT = [6, 7, 9, 12];

    private static readonly ClipSet Motions = new(
        "jackpot-lock",
        new Clip(Lock, .4f, false, new Track("", Moves.Scale, (0, 2), (.4f, 1, Ease.OutBounce)), new Track("", Moves.Alpha, (0, 0), (.15f, 1))),
        new Clip(Unlock, .5f, false, new Track("", Moves.Scale, (0, 1), (.5f, 1.8f)), new Track("", Moves.Angle, (0, 0), (.5f, 30)), new Track("", Moves.Alpha, (0, 1), (.5f, 0))));

    private readonly ISlotGameManager _hub;
    private readonly JackpotLock[] jlList;

    /// <param name="hub">Has its jackpot bars already.</param>
    /// <param name="raiseBet">Selects a bet by its place, from 0.</param>
    public JackpotLocks(ISlotGameManager hub, Action<int> raiseBet)
    {
        _hub = hub;
        jlList = [.. hub.gameJpManager!.list_JpNumAni.Select((amount, jackpot) => AddLock(amount, () => raiseBet(Levels[jackpot] - 1)))];
    }

    private static IReadOnlyList<int> Levels =>
        GameData.Instance.GetGameLevelDataManager().CurrentGameLevelData?.listJpUnlockBet is { Count: > 0 } levels ? levels : JACKPOT_SEGMENT;

    /// <param name="jackpot">0 is the smallest.</param>
    public bool IsUnlocked(int jackpot, decimal bet) => _hub.barBottomGame.m_vecBetRange.Count(one => one <= bet) >= Levels[jackpot];

    /// <summary>Only the highest open bar and the lowest locked one tell of a change in words.</summary>
    public void CheckJackpotBarState(decimal bet, bool bFirst)
    {
        int open = Enumerable.Range(0, jlList.Length).Count(jackpot => IsUnlocked(jackpot, bet));
        foreach (var (jackpot, bar) in jlList.Index())
        {
            if (jackpot < open)
            {
                bar.ShowUnlockHint(Unlock, jackpot == open - 1, bFirst, () => _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_JPUnlock));
            }
            else
            {
                bar.ShowLockHint(Lock, jackpot == open, bFirst, () => _hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Jplock));
            }
        }
    }

    private static JackpotLock AddLock(NumberAnimation_GameJp_UGUI amount, Action pressed)
    {
        var bar = amount.Node.Parent!;
        var face = bar.Get<Image>()!;
        var mask = new Image(new Node(bar, "locked").Fill(), face.Picture) { Color = Color.Clear, Hit = true };
        bar.OnForm(_ => mask.CutScale = face.CutScale);
        new Button(mask.Node).AddClick(pressed);
        var padlock = BadgeKit.Lock(bar, 0, 0, LockSize).Node;
        padlock.AnchorMin = padlock.AnchorMax = Vector2.One;
        padlock.Position = new Vector2(-8, -10);
        return new JackpotLock(bar)
        {
            naGameJp = amount,
            esLockHint = AddHint(bar, "slot_jackpot_locked"),
            esUnlockHint = AddHint(bar, "slot_jackpot_open"),
            ecaMaskList = [new EasingColorAlpha(mask.Node) { bAutoWhite = false, colorTemp = new Color(0, 0, 0) }],
            sgcSpine = new SkeletonGraphicCtrl(padlock) { skeletonGraphic = new Figure(padlock, Motions) },
        };
    }

    /// <summary>Covers the bar for a moment.</summary>
    private static EasingScale AddHint(Node bar, string key)
    {
        var hint = BarKit.Field(bar, 0, 0, 1, 54).Fill();
        hint.TextInside("", new TextLook(22, Face.Gold, 4), 14).Says(key);
        hint.Scale = Vector2.Zero;
        return new EasingScale(hint);
    }
}
