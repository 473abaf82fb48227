namespace Kavora.Games.G012;

/// <summary>What lies behind and over the reels: skies, boards of the features, and the choice between them. It only shows things.</summary>
public sealed partial class G012_MainUICtrl : Component
{
    public AskingBoard freeExtraBoard;
    public AskingBoard freeCollectionBoard;
    public AskingBoard titanexStartBoard;
    public AskingBoard titanexCollectionBoard;

    public enum GameType
    {
        baseGame = 0,
        freeGame = 1,
        titanex = 2,
    }

    /// <summary>The free games of each offer.</summary>
    internal IReadOnlyList<decimal> FreeTimes => Offers("freeGames");

    private G012_GameManager Hub => field ??= FeatureHub.Of<G012_GameManager>(Node);

    public void SwiftBG(GameType game)
    {
        if (Enum.IsDefined(game))
        {
            _stage.GoTo(game switch { GameType.baseGame => Gs.EnumGameType.GameBase, GameType.freeGame => Gs.EnumGameType.GameFree, _ => Gs.EnumGameType.GameTitanex });
        }
    }

    /// <summary>When the board has gone, the screen is still for a moment before the way home.</summary>
    public static IEnumerator<Wait> Collect(AskingBoard board, decimal win)
    {
        yield return Wait.For(board.Collect(win));
        yield return .3f;
    }

    /// <summary>Tells the spins that are left, or that a chilli waits to be opened.</summary>
    public void ShowTNXMsg(bool showed, bool remaining)
    {
        _spinsLeft.Node.Active = showed && remaining;
        _pressMessage.Active = showed && !remaining;
        if (!_spinsLeft.Node.Active)
        {
            _spinsLeft.ShowPlate(false);
        }
    }

    /// <summary>A sign that has gone stays away.</summary>
    public void SetTNXRemaining(int times)
    {
        _spinsLeft.Show(times);
        if (!_spinsLeft.Node.Active)
        {
            _spinsLeft.ShowPlate(false);
        }
    }

    public void QuenchJackpots() => _burningBars.ForEach(frame => frame.Active = false);

    /// <summary>The bar of a jackpot burns until the respin is over.</summary>
    public void BurnJackpot(int jackpot) => _burningBars[jackpot].Active = true;

    /// <summary>An unknown level leaves the numbers as they were.</summary>
    public void ShowSelectionView(bool showed, int level)
    {
        _selectionView.Active = showed;
        _choice.Offer();
        foreach (var offer in (Offer[])[_freeOffer, _respinOffer])
        {
            (offer.Light.Active, offer.Button.Interactable) = (false, true);
        }

        if (level >= 1 && level <= FreeTimes.Count)
        {
            _freeOffer.Times.Text = RuleFacts.Text(FreeTimes[level - 1]);
            _respinOffer.Times.Text = RuleFacts.Text(Offers("respins")[level - 1]);
        }
    }

    public bool IsSelectionActive() => _selectionView.Active;

    public void BtnCB_SelectFG() => Select(0, _freeOffer, _respinOffer);

    public void BtnCB_SelectTNX() => Select(1, _respinOffer, _freeOffer);

    private IReadOnlyList<decimal> Offers(string what) => World.Art.Facts(_stage.Theme.Game).Numbers("offers.*." + what);

    /// <summary>The first press counts: its card comes to the middle in flames, the other one goes.</summary>
    private void Select(int choice, Offer offer, Offer other)
    {
        if (Hub.IsSelected)
        {
            return;
        }

        Hub.gameNetwork.SendChooseInput(choice);
        Hub.IsSelected = true;
        offer.Light.Active = true;
        offer.Button.Interactable = other.Button.Interactable = false;
        _choice.Take(offer.Board);
        Hub.soundSys.Play(G012_SoundSystem.Sound.ChooseBtnClicked);
    }
}
