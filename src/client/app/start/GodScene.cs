namespace Kavora.Client;

/// <summary>
/// The first scene. The asset system comes first: everything that runs on it would be lost before. On a later start its second copy
/// and the second canvases go by themselves.
/// </summary>
public static class GodScene
{
    public static Component Build(Node scene)
    {
        // The content system is created, and speaks, before the creator has switched the output off.
        scene.World.Log.OutputOn &= GlobalDefine.IsTestEnvironment();
        _ = new AddressableSystem(new Node(scene, "AddressableSystem"));
        _ = new CustomDefineTester(new Node(scene, "CustomDefineTester"));
        var creator = new GodSceneCreator(new Node(scene, "GodSceneCreator"))
        {
            m_ProgressBarPrefab = new Template<LoadingUI>(node => new LoadingUI(node), "LoadingUI"),
            m_LoginCanvas = LoginCanvas(scene),
            m_MainCanvas = scene.World.NewCanvas("MainCanvas", scene).Attach(),
        };
        creator.m_MainCanvas.Tag = "MainCanvas";
        creator.m_MainCanvas.Order = 20;
        return creator;
    }

    private static Node LoginCanvas(Node scene)
    {
        var canvas = scene.World.NewCanvas("LoginCanvas", scene);
        canvas.Order = 10;
        PanelKit.Night(new Node(canvas, "ground"));
        var logo = new Node(canvas, "LogoCanvas").Fill();
        _ = new WelcomeCheck(new Node(canvas, "WelcomeCheck")) { goWelcome = new Template<Component>(Welcome, "Welcome") };
        ConnectPanel.Build(canvas);
        return canvas.Attach();
    }

    private static Component Welcome(Node node)
    {
        _ = new Arrival(Emblem.Build(node), "kit");
        return new LocalizedPrefab(node);
    }
}
