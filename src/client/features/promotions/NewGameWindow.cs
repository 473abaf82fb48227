/*
 * Builds an advertisement window for one machine, whose number picks both the tile and the name
 * shown. The button checks that number, tells the listeners, closes the window without its own
 * sound and then passes the number to EnterGame.
 */
namespace Kavora.Client;

/// <summary>Announces a machine and leads into it.</summary>
public class NewGameWindow : AdPopupWindow
{
    public int iNewGameID;

    public NewGameWindow(Node node, int game)
        : base(node)
    {
        iNewGameID = game;
        var face = AdKit.Framed(this, "new_game_title", Btn_Close);
        BadgeKit.Word(AdKit.Tile(face, game), "", 196, -8, 110, true).Says("new_game_mark");
        face.Text("", 560, 130, Looks.Amount with { Size = 52, Edge = 9 }, fit: 420).Says(AdKit.NameKey(game));
        face.Paragraph("", 360, 200, 400, 130, Looks.Row with { Size = 30 }, Align.Middle).Says("new_game_about").AlignY = AlignY.Middle;
        AdKit.Go(face, "new_game_go", "Button_NewGame", Btn_NewGame);
        AdKit.Ready(this);
    }

    public void Btn_NewGame()
    {
        if (IgnoresClick())
        {
            return;
        }

        // Zero stands for no machine, so the press is only logged and the window stays open.
        if (iNewGameID == 0)
        {
            World.Log.Error("iNewGameID = 0，未設定正確NewGameID", this);
            return;
        }

        InvokeOnEnterButtonClicked();
        PressSound();
        CloseWithoutSound();
        EnterGame(iNewGameID);
    }
}
