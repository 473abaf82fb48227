namespace Kavora.Client;

/// <summary>The legal links of the sign-in screen.</summary>
public class LoginSceneLink(Node node) : Component(node)
{
    public void Btn_PrivacyPolicy() => WebPage.Open(App.Profile.Deployment.LegalPageUrl + "#PrivacyPolicy");

    public void Btn_TermsOfService() => WebPage.Open(App.Profile.Deployment.LegalPageUrl + "#TermsOfUse");
}
