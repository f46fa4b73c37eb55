/*
 * Walks the interface of one opened studio, hidden menus included, and checks that the pictures
 * and text keys in it can be found.
 */
using Orvanta.Core;
using Orvanta.Kinetra.Look;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.City;

/// <summary>Every menu is built at the start, so one opened studio shows what all their layouts name.</summary>
public sealed class BuiltMenusTests
{
    [Fact]
    public void Every_menu_has_its_pictures_and_its_texts_in_both_languages()
    {
        using var studio = new OpenedStudio();
        var (screen, texts) = (studio.Game.Get<KinetraUISystem>().Object, studio.Game.Engine.Texts);

        var pictures = screen.GetAllInChildren<Image>(includeInactive: true).Select(image => image.Sprite?.Name ?? "").ToHashSet();
        // A name passes as an icon or as a sprite that Casting knows. The empty name stands for an
        // image without a sprite and is let through.
        Assert.DoesNotContain(pictures, name => name != "" && !Icons.Exists(name) && Casting.OfSprite(name) is null);
        foreach (var language in (string[])["EN", "ES"])
        {
            // Must come before the check, as Has answers for the language that is set. A text
            // without a sheet of its own is looked up in the default one.
            texts.SetLanguage(language);
            foreach (var text in screen.GetAllInChildren<TextLocalize>(includeInactive: true))
                Assert.True(texts.Has(text.key!, text.sheet ?? Localization.DefaultSheet), $"{text.key} is missing in {language}.");
        }
    }
}
