using System.Numerics;

namespace Kavora.Games.G021;

/// <summary>Switches the screen between the base game and the two frames of the features.</summary>
public sealed class G021_UiManager(Node node, SlotStage stage, G021_GameManager hub) : Component(node)
{
    private const float BarStep = 62;

    /// <summary>From the greatest jackpot's place to the head of the column beside the tower.</summary>
    private static readonly Vector2 Aside = new(-108, -26);

    /// <summary>What stands round the reels of the base game.</summary>
    [Scene] public Node objBaseGameGroup = null!;

    /// <summary>The scenery and the frames of the features.</summary>
    [Scene] public Node objTwinGroup = null!;

    /// <summary>Confetti of the free games.</summary>
    [Scene] public Node pSysFreeGameEffect = null!;

    private bool _isRespin;

    public void SetGameUI(Gs.EnumGameType game)
    {
        var (isBase, isRespin) = (game == Gs.EnumGameType.GameBase, game == Gs.EnumGameType.GameUltimate);
        stage.GoTo(game);
        _isRespin = isRespin;
        PlaceJackpots(World.Screen.Upright);
        pSysFreeGameEffect.Active = game == Gs.EnumGameType.GameFree;
        stage.View.Node.Visible = objBaseGameGroup.Visible = objBaseGameGroup.Touchable = isBase;
        objTwinGroup.Active = !isBase;
        hub.winSymbolAniSystemFree.Show(!isBase && !isRespin);
        hub.voltaris.Show(isRespin);
    }

    protected override void OnCreated()
    {
        SetGameUI(Gs.EnumGameType.GameBase);
        Node.OnForm(PlaceJackpots);
    }

    /// <summary>In the wide form the respin's tower takes the whole height, and the jackpots step aside.</summary>
    private void PlaceJackpots(bool isUpright)
    {
        Node[] bars = [.. hub.gameJpManager!.list_JpNumAni.Select(amount => amount.Node.Parent!).Reverse()];
        foreach (var (rank, bar) in bars.Index())
        {
            bar.Shift = _isRespin && !isUpright ? bars[0].Position - bar.Position + Aside - new Vector2(0, rank * BarStep) : Vector2.Zero;
        }
    }
}
