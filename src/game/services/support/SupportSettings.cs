/*
 * Holds the keys and options of the support library and turns the options into two dictionaries
 * whose keys are the field names. SupportProvider hands InstallMap over when it installs the
 * library, and ScreenMap with each screen it opens. Both are built anew whenever they are read, so
 * a changed field counts from the next call on. A new option reaches the library only if it is
 * also entered in one of the maps.
 */
using static Orvanta.Kinetra.Modules.Support.SUPPORT_SETTINGS_YES_NO;

namespace Orvanta.Kinetra.Modules.Support;

/// <summary>
/// Sent by name: yes goes into the maps as the text "yes", so renaming a member changes what the
/// library receives.
/// </summary>
public enum SUPPORT_SETTINGS_YES_NO { yes, no }

/// <summary>
/// Sent as a number, unlike the other enums here, so the order matters: counting on from -1,
/// landscape is 0 and portrait is 1.
/// </summary>
public enum SUPPORT_SETTINGS_SCREEN_ORIENTATION
{
    SCREEN_ORIENTATION_UNSPECIFIED = -1,
    SCREEN_ORIENTATION_LANDSCAPE,
    SCREEN_ORIENTATION_PORTRAIT,
}

/// <summary>
/// Sent by name, as yes and no are.
/// </summary>
public enum SUPPORT_SETTINGS_CONTACT_US_OPTIONS { always, never, after_viewing_faqs, after_marking_answer_unhelpful }

/// <summary>The support service's keys and options. The names of fields and of their values are those that its library reads.</summary>
public sealed class SupportSettings
{
    /// <summary>
    /// An argument of Install, as the domain name and the Android id are, and therefore in neither
    /// map.
    /// </summary>
    public string _apiKey = "";
    public string _domainName = "";
    public string _appIdAndroid = "";
    public string _appIdIos = "";

    /// <summary>
    /// This field and those down to supportedFileFormats go into InstallMap. Its keys come from
    /// nameof, so renaming a field renames the option.
    /// </summary>
    public SUPPORT_SETTINGS_YES_NO enableInAppNotification = yes;
    public SUPPORT_SETTINGS_YES_NO enableDefaultFallbackLanguage = yes;
    public SUPPORT_SETTINGS_YES_NO disableEntryExitAnimations = no;
    public SUPPORT_SETTINGS_YES_NO enableInboxPolling = no;
    public SUPPORT_SETTINGS_YES_NO enableLogging = yes;
    public SUPPORT_SETTINGS_YES_NO enableAutomaticThemeSwitching = yes;
    public SUPPORT_SETTINGS_YES_NO disableErrorReporting = no;
    public SUPPORT_SETTINGS_SCREEN_ORIENTATION screenOrientation = SUPPORT_SETTINGS_SCREEN_ORIENTATION.SCREEN_ORIENTATION_PORTRAIT;
    /// <summary>
    /// Goes into the map as the array itself and not as text, so the map and the settings share its
    /// elements.
    /// </summary>
    public string[] supportedFileFormats = ["token"];

    /// <summary>
    /// From here on the fields go into ScreenMap, which is passed again for each screen.
    /// </summary>
    public SUPPORT_SETTINGS_CONTACT_US_OPTIONS enableContactUs = SUPPORT_SETTINGS_CONTACT_US_OPTIONS.after_viewing_faqs;
    public SUPPORT_SETTINGS_YES_NO gotoConversationAfterContactUs = no;
    public SUPPORT_SETTINGS_YES_NO requireEmail = no;
    public SUPPORT_SETTINGS_YES_NO hideNameAndEmail = no;
    public SUPPORT_SETTINGS_YES_NO enableFullPrivacy = no;
    public SUPPORT_SETTINGS_YES_NO showSearchOnNewConversation = no;
    public SUPPORT_SETTINGS_YES_NO showConversationResolutionQuestion = yes;
    public SUPPORT_SETTINGS_YES_NO enableTypingIndicator = yes;
    public SUPPORT_SETTINGS_YES_NO showConversationInfoScreen = yes;

    /// <summary>The options that the library is installed with.</summary>
    public Dictionary<string, object> InstallMap => new()
    {
        [nameof(enableInAppNotification)] = $"{enableInAppNotification}",
        [nameof(enableDefaultFallbackLanguage)] = $"{enableDefaultFallbackLanguage}",
        [nameof(disableEntryExitAnimations)] = $"{disableEntryExitAnimations}",
        [nameof(enableInboxPolling)] = $"{enableInboxPolling}",
        [nameof(enableLogging)] = $"{enableLogging}",
        [nameof(enableAutomaticThemeSwitching)] = $"{enableAutomaticThemeSwitching}",
        [nameof(disableErrorReporting)] = $"{disableErrorReporting}",
        [nameof(screenOrientation)] = (int)screenOrientation,
        [nameof(supportedFileFormats)] = supportedFileFormats,
    };

    /// <summary>The options that each of its screens and flows is opened with.</summary>
    public Dictionary<string, object> ScreenMap => new()
    {
        [nameof(enableContactUs)] = $"{enableContactUs}",
        [nameof(gotoConversationAfterContactUs)] = $"{gotoConversationAfterContactUs}",
        [nameof(requireEmail)] = $"{requireEmail}",
        [nameof(hideNameAndEmail)] = $"{hideNameAndEmail}",
        [nameof(enableFullPrivacy)] = $"{enableFullPrivacy}",
        [nameof(showSearchOnNewConversation)] = $"{showSearchOnNewConversation}",
        [nameof(showConversationResolutionQuestion)] = $"{showConversationResolutionQuestion}",
        [nameof(enableTypingIndicator)] = $"{enableTypingIndicator}",
        [nameof(showConversationInfoScreen)] = $"{showConversationInfoScreen}",
    };
}
