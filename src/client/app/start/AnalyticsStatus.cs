/*
 * Answers Analytics.CheckAndFixDependencies; Available lets GodSceneCreator switch collection on.
 */
namespace Kavora.Client;

public enum AnalyticsStatus
{
    Available = 0,
    Missing = 1,
}
