namespace Orvanta.Core.Game.Base.Installers;

/// <summary>Binds nothing: each factory is registered with its feature.</summary>
public sealed class DIFactoriesInstaller : Autofac.Module;
