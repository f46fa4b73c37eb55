using Autofac;

namespace Orvanta.Core.Analytics;

/// <summary>Names the acquisition funnel that the server has assigned to the player, for reports that group players by it.</summary>
public interface IFunnelSystem
{
    bool HasFunnel { get; }

    /// <summary>Empty without a funnel.</summary>
    string FunnelId { get; }
}

public sealed class FunnelSettings
{
    /// <summary>Indexed by the server's funnel number.</summary>
    public string[] funnelNames { get; init; } = [];
}

/// <inheritdoc cref="IFunnelSystem"/>
public sealed class FunnelSystem(FunnelSettings settings, UserModel user) : IFunnelSystem
{
    public bool HasFunnel => user.funnel >= 0 && user.funnel < settings.funnelNames.Length;

    public string FunnelId => HasFunnel ? settings.funnelNames[user.funnel] : "";
}

public sealed class FunnelSystemInstaller : Module
{
    protected override void Load(ContainerBuilder builder) => builder.BindSingle<FunnelSystem>();
}
