using Orvanta.Core;
using Orvanta.Core.InApp;
using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.ContactList;
using Orvanta.Kinetra.Modules.Currency;

namespace Orvanta.Game.Tests.Services;

/// <summary>What a player does in the shop, and what they have afterwards.</summary>
static class Shopper
{
    extension(OpenedStudio studio)
    {
        public int Gems => studio.Game.Get<ICurrencyService>().GemsAmount;

        public int ContactCount => studio.Game.Get<IContactListService>().Contacts.Count;

        /// <summary>The names of the open menus, the topmost first.</summary>
        public string[] OpenMenus => [.. studio.Game.Get<UISystem>().MenusStack.Select(menu => menu.Object.Name)];

        public string[] ShownTexts => [.. studio.Game.Engine.Scenes.FindAll<Label>().Select(label => label.Text)];

        public bool Shows(string name) => studio.Game.Engine.Scenes.FindObject(name) is not null;

        /// <summary>Replaces the store's payment screen until the next start.</summary>
        public ScriptedCheckout AnswerCheckouts(StorePurchaseFailure? answer)
        {
            var checkout = new ScriptedCheckout(answer);
            studio.Game.Get<LocalStore>().Checkout = checkout;
            return checkout;
        }

        public void GiveGems(int amount)
        {
            studio.Server.ChangeAccount(account => account.Add("gems", amount));
            studio.Reopen();
        }
    }

    extension(Playtester player)
    {
        public void OpenShopAt(string section)
        {
            player.Click("ShopButton");
            player.Click(section + "Tab");
        }

        /// <summary>Through the store's payment screen.</summary>
        public void Buy(string inAppId)
        {
            player.Click("Buy_" + inAppId);
            player.Click("ConfirmButton", 3);
        }

        public void TakeStar()
        {
            player.Click("OpenButton", .3f);
            player.Click("SkipButton", .5f);
            player.Click("SelectButton");
        }
    }
}

/// <summary>Gives the same answer to every purchase, at once.</summary>
sealed class ScriptedCheckout(StorePurchaseFailure? always) : ICheckout
{
    public int TimesAsked { get; private set; }

    public void Ask(string inAppId, StoreProduct product, Action<StorePurchaseFailure?> answer)
    {
        TimesAsked++;
        answer(always);
    }
}
