/*
 * Holds the bet against the lowest feature bet and writes the outcome on the sign: four totems of
 * level 1 once it is reached, six of level 0 below it. FollowBet and ReplyCame both lead to
 * CheckBetIndex, which returns early while the state stays the same. currentState begins as NONE,
 * which CheckBetIndex never yields, so the first check fills the sign.
 */
using Sound = Kavora.Games.G006.G006_SoundSystem.Sound;

namespace Kavora.Games.G006;

/// <summary>The sign over the reels that tells how many totems start the respin with the selected bet, and of which level they are.</summary>
public sealed class G006_TopBarBase : Component, IMachinePart
{
    private const float Width = 560;

    public STATE currentState;

    private readonly G006_GameManager _hub;
    private readonly Label _spriteNum;
    private readonly Image _spriteSymbol;
    private readonly Label _hint;
    private readonly Label _words;
    private readonly OneShot _featureSweep;

    public G006_TopBarBase(Node screen, G006_GameManager hub)
        : base(screen.Box("feature-bet", 0, 0, 1, 1).Stands(new Place(360, 72, Width, 72), new Place(160, 411, Width, 72, .71f)))
    {
        _hub = hub;
        BarKit.Field(Node, 0, 0, Width, 72);
        _spriteSymbol = new FittedImage(Node.Box("totem", 70, -6, 78, 78), hub.spriteStore.Symbols.Pictures[0]);
        _spriteNum = Node.Text("", 46, 36, new TextLook(54, Face.Gold, 9));
        _words = Node.Text("", 346, 36, new TextLook(27, Edge: 5), fit: 380).Says("g006_starts");
        _hint = Node.Text("", 346, 51, new TextLook(24, Face.Gold, 3), fit: 380).Says("g006_hint");
        _featureSweep = OneShotKit.Sweep(Node, 0, 36, Width);
    }

    public enum STATE
    {
        NONE = 0,

        /// <summary>The bet reaches the feature bet.</summary>
        SYMBOL_4 = 1,
        SYMBOL_6 = 2,
    }

    /// <summary>The level of the totems on the reels.</summary>
    internal int Level => currentState == STATE.SYMBOL_4 ? 1 : 0;

    /// <summary>
    /// The first entry is taken as the lowest, without sorting. With bets of 50 and 100, a bet of
    /// 50 gives SYMBOL_4 and 40 gives SYMBOL_6. An empty list, or no reconnect info, counts as
    /// below the feature bet.
    /// </summary>
    public void CheckBetIndex(decimal decNum, bool bRecover)
    {
        decimal[] bets = [.. bRecover ? _hub.gameData.reConnectInfo?.LastFeatureBetRecord.Select(ServerNumber.Decimal) ?? [] : _hub.gameData.vecFeatureBet];
        var state = bets is [var lowest, ..] && decNum >= lowest ? STATE.SYMBOL_4 : STATE.SYMBOL_6;
        if (state == currentState)
        {
            return;
        }

        // Has to run before currentState changes, since Announce looks at the old state to leave
        // out the sound when the sign is first filled.
        if (!bRecover && bets.Length > 0)
        {
            Announce();
        }

        currentState = state;
        _spriteNum.Text = Level == 1 ? "4" : "6";
        _spriteSymbol.Picture = _hub.spriteStore.Symbols.Pictures[G006_GameManager.listHalvexId[Level]];
        _hint.Enabled = Level == 0;
        // The words stand in the middle at 36, or move up to 25 to leave room for the hint at 51.
        _words.MoveTo(346, _hint.Enabled ? 25 : 36);
    }

    void IMachinePart.FollowBet(decimal bet, bool isFirst) => CheckBetIndex(bet, isFirst && _hub.bIsRecover);

    /// <summary>A new level may have raised the feature bet.</summary>
    void IMachinePart.ReplyCame()
    {
        if (_hub.gameData.currentGameType == Gs.EnumGameType.GameBase)
        {
            CheckBetIndex(_hub.RoundBet, false);
        }
    }

    private void Announce()
    {
        _featureSweep.Play();
        _spriteSymbol.Node.Bump();
        if (currentState != STATE.NONE)
        {
            _hub.soundSystem.Play(Sound.G006_SE_FeatureSymbolChange);
        }
    }
}
