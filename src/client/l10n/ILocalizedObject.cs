namespace Kavora.Client;

/// <summary>May load something before it shows another language.</summary>
public interface ILocalizedObject
{
    IEnumerator<Wait> WaitChangeLanguage(Language language);
}
