namespace Kavora.Games.G014;

/// <summary>A cell of the express: the train that lands on it, and the coin that the train turns into.</summary>
public sealed class G014_VoltarisWinSymbol : Component
{
    public readonly G014_VoltarisCoin g014_VoltarisCoin;

    private readonly G014_GameManager _hub;
    private readonly GridCoin _train;
    private readonly OneShot _steam;

    public G014_VoltarisWinSymbol(Node cell, GridCoin train, SlotTheme theme, G014_GameManager hub)
        : base(cell)
    {
        (_hub, _train) = (hub, train);
        g014_VoltarisCoin = new G014_VoltarisCoin(cell, theme, hub);
        _steam = G014_ToSmallTrainSymbol.Steam(cell, theme);
    }

    /// <summary>A train stands here that has not turned into a coin yet.</summary>
    public bool ShowsTrain => _train.IsLocked && !g014_VoltarisCoin.IsShown;

    public void InitWinSymbol()
    {
        _train.Node.Visible = true;
        g014_VoltarisCoin.InitCoin();
    }

    public void ShowWinSymbol() => _train.Cheer();

    public void ShowWinSymbolToCoin(bool bRecover)
    {
        if (bRecover)
        {
            TurnIntoCoin(bRecover);
        }
        else
        {
            Run(TrainSymbolShowWin());
        }
    }

    private IEnumerator<Wait> TrainSymbolShowWin()
    {
        ShowWinSymbol();
        yield return .5f;
        _train.Fire();
        yield return .3f;
        _steam.Play();
        yield return .25f;
        TurnIntoCoin(false);
        _hub.LandingSound.Special(_hub.soundSystem.Entry(G014_SoundSystem.Sound.G014_SE_CoinAppear));
    }

    private void TurnIntoCoin(bool bRecover)
    {
        _train.Node.Visible = false;
        g014_VoltarisCoin.ShowCoin(bRecover);
    }
}
