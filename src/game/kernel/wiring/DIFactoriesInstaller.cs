namespace Orvanta.Core.Game.Base.Installers;

/// <summary>Binds nothing: every factory comes with what it makes.</summary>
public sealed class DIFactoriesInstaller : Autofac.Module;
