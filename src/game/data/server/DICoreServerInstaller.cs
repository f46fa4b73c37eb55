using Autofac;
using orvanta.coreserver.controllers;
using orvanta.security;
using Orvanta.Core.Server.Calls;
using Orvanta.Core.Server.Calls.Friends;

namespace Orvanta.Core.Server;

/// <summary>Binds everything that talks to the game server, and every command.</summary>
public sealed class DICoreServerInstaller(CoreServerSettings settings) : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.BindInstance(settings);
        builder.BindInstance(TimeProvider.System);
        builder.BindSingle<ServerTimeController>();
        builder.BindSingle<WebCallDefaultScheduler>();
        builder.BindSingle<WebCallJsonEngine>();
        builder.BindSingle<WebCallJsonEngineEventsHandler>();
        builder.BindSingle<CallSecuritySigner>();
        builder.BindSingle<GenericDownloader>();
        builder.BindSingle<CallFactory>();
        builder.BindSingle<CallServices>();
        builder.BindSingle<LoginServices>();
        builder.BindSingle<GameDataCache>();
        builder.BindSingle<CallUserController>();
        builder.BindSingle<CallGeoIp>();
        builder.BindSingle<Device>();
        builder.BindSingle<UserModel>();
        builder.BindSingle<UserController>();

        BindAccountCalls(builder);
        BindGameCalls(builder);
        BindShopCalls(builder);
        BindBuildingCalls(builder);
        BindItemCalls(builder);
        BindSocialCalls(builder);
    }

    static void BindAccountCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallUserRegister>();
        builder.BindCall<CallUserLogin>();
        builder.BindCall<CallUserUpdateToken>();
        builder.BindCall<CallUpdateNick>();
        builder.BindCall<CallChangeAvatar>();
        builder.BindCall<CallUpdateLink>();
        builder.BindCall<CallCheckLink>();
        builder.BindCall<CallUserFillWarehouse>();
        builder.BindCall<CallUserConvertResource>();
    }

    static void BindGameCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallGameDataRefresh>();
        builder.BindCall<CallEcho>();
        builder.BindCall<CallAdvertisingTrackingRequest>();
        builder.BindCall<CallRefreshRanking>();
        builder.BindCall<CallProgressSet>();
        builder.BindCall<CallQuestsClaim>();
        builder.BindCall<CallQuestsRefresh>();
        builder.BindCall<CallSaveData>();
        builder.BindCall<CallLoadData>();
        builder.BindCall<CallUsePremium>();
        builder.BindCall<CallOfficeRoomClaimPrize>();
        builder.BindCall<CallCalculateVipGems>();
        builder.BindCall<CallVipGemsClaim>();
    }

    static void BindShopCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallInApp>();
        builder.BindCall<CallInGame>();
        builder.BindCall<CallPurchaseSale>();
        builder.BindCall<CallRefreshSales>();
        builder.BindCall<CallRefreshIncrementalSales>();
        builder.BindCall<CallPurchaseIncrementalSale>();
    }

    static void BindBuildingCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallCreateMainBuilding>();
        builder.BindCall<CallCreate>();
        builder.BindCall<CallCreateInstantly>();
        builder.BindCall<CallLevelUp>();
        builder.BindCall<CallLevelUpInstantly>();
        builder.BindCall<CallFinishLevelUp>();
        builder.BindCall<CallFinishLevelUpInstantly>();
        builder.BindCall<CallCancelLevelUp>();
        builder.BindCall<CallProduce>();
        builder.BindCall<CallCollect>();
        builder.BindCall<CallBoost>();
    }

    static void BindItemCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallStartOpen>();
        builder.BindCall<CallOpenInstantly>();
        builder.BindCall<CallFinishOpen>();
        builder.BindCall<CallFinishOpenFree>();
        builder.BindCall<CallFinishOpenInstantly>();
        builder.BindCall<CallSpinLaunch>();
        builder.BindCall<CallCraftItem>();
        builder.BindCall<CallImproveItem>();
        builder.BindCall<CallMove>();
        builder.BindCall<CallSwap>();
        builder.BindCall<Calls.CallRemove>();
        builder.BindCall<CallCharacterEvolve>();
    }

    static void BindSocialCalls(ContainerBuilder builder)
    {
        builder.BindCall<CallInBoxRefresh>();
        builder.BindCall<CallInBoxDelete>();
        builder.BindCall<CallInBoxClaim>();
        builder.BindCall<CallAddMessage>();
        builder.BindCall<CallGetHistory>();
        builder.BindCall<CallRefreshCombatLog>();
        builder.BindCall<CallInvite>();
        builder.BindCall<CallAccept>();
        builder.BindCall<CallCancel>();
        builder.BindCall<Calls.Friends.CallRemove>();
        builder.BindCall<CallRefresh>();
        builder.BindCall<CallSendGift>();
        builder.BindCall<CallCreateClan>();
        builder.BindCall<CallFindClan>();
        builder.BindCall<CallFindClanSuggestions>();
        builder.BindCall<CallGetClanInfo>();
        builder.BindCall<CallJoinClan>();
        builder.BindCall<CallLeaveClan>();
        builder.BindCall<CallKickPlayerFromClan>();
        builder.BindCall<CallUpdateClanDetails>();
    }
}
