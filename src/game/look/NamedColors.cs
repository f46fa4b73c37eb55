/*
 * Maps text keys to colors in one table that is built once, when the class is first used, and not
 * changed here afterwards. Most entries reuse palette colors, a few are lightened from them, and
 * the rest are literal values. Callers look keys up through All and take Default themselves when a
 * key is absent.
 */
using SkiaSharp;

namespace Orvanta.Kinetra.Look;

/// <summary>The colors that menus ask for by key, since the key is built from what they show.</summary>
public static class NamedColors
{
    /// <summary>
    /// Static fields are initialized in textual order, so this color and the next must stay above
    /// the table. Below it, they would still be empty when the table copies them. The literal is
    /// alpha, red, green, blue: FF is opaque, then 47, 148 and 88.
    /// </summary>
    static readonly SKColor success = new(0xFF2F9458);
    static readonly SKColor failure = Palette.Coral;

    /// <summary>
    /// Case is ignored, so "Title_Resource_Photo" finds the same entry as "title_resource_photo".
    /// Index initializers overwrite: a key that is added twice, even in different case, raises no
    /// error and keeps the later color. Numbered families can have gaps: movie notes exist for 1,
    /// 5, 7 and 9 only, so "movie_note_3" is not found.
    /// </summary>
    static readonly Dictionary<string, SKColor> colors = new(StringComparer.OrdinalIgnoreCase)
    {
        ["money_background"] = Palette.Green,
        ["gems_background"] = Palette.Teal,
        ["buy_button_disabled"] = Palette.Disabled,
        ["money_available"] = Palette.Ink,
        ["money_unavailable"] = failure,
        ["lose_income"] = failure,
        ["busy_builders"] = failure,

        ["active_tab"] = Palette.Plum,
        ["unactive_tab"] = Palette.Inset,
        ["active_label"] = Palette.White,
        ["unactive_label"] = Palette.SecondInk,
        ["enabled_star"] = Palette.Gold,
        ["disabled_star"] = Palette.DarkStar,
        ["navy"] = Palette.Ink,
        ["pink"] = Palette.Effects,
        ["purple"] = Palette.PlumLight,
        ["purple_dark"] = Palette.Plum,
        ["purple_light"] = Palette.OnPlum,

        ["special_event_positive_reward"] = success,
        ["special_event_negative_reward"] = failure,
        ["video_profits_active"] = Palette.Green,
        ["video_profits_inactive"] = Palette.Disabled,
        ["local_recording"] = Palette.Coral,
        ["local_recorded"] = Palette.Green,

        ["analysis_score"] = Palette.Gold,
        ["analyzed_background"] = Palette.Hint,
        ["not_analyzed_background"] = Palette.Inset,
        ["movie_note_1"] = Palette.LossOnInk,
        ["movie_note_5"] = Palette.OnPlum,
        ["movie_note_7"] = Palette.GainOnInk,
        ["movie_note_9"] = Palette.Gold,

        ["staff_thumb_base"] = Palette.Inset,
        ["beginner"] = new(0xFFAEBFCB),
        ["experienced"] = new(0xFF5FB58A),
        ["notorious"] = new(0xFF5A8FE0),
        ["famous"] = new(0xFF9160D8),
        ["super_star"] = new(0xFFF2A92E),

        ["title_default_color"] = Palette.Plum,
        ["title_resource_photo"] = Palette.Photo,
        ["title_resource_sound"] = Palette.Sound,
        ["title_resource_script"] = Palette.Script,
        ["title_resource_fx"] = Palette.Effects,
        ["gradient_default_color"] = Palette.PlumLight,
        ["gradient_resource_photo"] = Palette.Photo.Lighter(),
        ["gradient_resource_sound"] = Palette.Sound.Lighter(),
        ["gradient_resource_script"] = Palette.Script.Lighter(),
        ["gradient_resource_fx"] = Palette.Effects.Lighter(),
        ["resource_sphere_photo"] = Palette.Photo,
        ["resource_sphere_sound"] = Palette.Sound,
        ["resource_sphere_script"] = Palette.Script,
        ["resource_sphere_fx"] = Palette.Effects,

        ["local_1_east_panel"] = new(0xFFE9CFB4),
        ["local_1_center_panel"] = new(0xFFF3E0CC),
        ["local_2_east_panel"] = new(0xFFFFD894),
        ["local_2_center_panel"] = new(0xFFFFEBC4),
        ["local_3_east_panel"] = new(0xFFB4DDF5),
        ["local_3_center_panel"] = new(0xFFD9EFFB),
        ["local_4_east_panel"] = new(0xFFFFC9D8),
        ["local_4_center_panel"] = new(0xFFFFE2EA),

        ["dialog_background_default"] = Palette.Paper,
        ["dialog_border_default"] = Palette.Coral,
        ["dialog_message_default"] = Palette.Ink,
        ["dialog_title_default"] = Palette.White,
        ["dialog_background_narrator"] = Palette.Plum,
        ["dialog_border_narrator"] = Palette.Gold,
        ["dialog_message_narrator"] = Palette.White,
        ["dialog_title_narrator"] = Palette.Ink,
    };

    /// <summary>What an unknown key gives.</summary>
    public static SKColor Default => Palette.Ink;

    /// <summary>
    /// Hands out the table itself behind a read-only interface, so lookups ignore case here too.
    /// The indexer throws on an unknown key and does not fall back to Default; use TryGetValue for
    /// keys built at run time.
    /// </summary>
    public static IReadOnlyDictionary<string, SKColor> All => colors;
}
