/*
 * Checks that a ServerLink made from a server address and a data folder ends up with that server's
 * own address and secret. Server and link are given the same temporary folder, which is new for
 * each test and deleted after it.
 */
using Orvanta.Kinetra.Desktop;
using Orvanta.Kinetra.Server;

namespace Orvanta.Desktop.Tests;

/// <summary>A game that plays on a server in another process.</summary>
public sealed class ServerLinkTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("kinetra-link-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task The_servers_address_and_its_data_folder_are_enough_to_call_it()
    {
        await using var server = GameServer.Open(new GameServerOptions { DataFolder = folder });
        await server.WhenReady();

        // Whether or not the address ends in a slash, link.Url has to equal server.Url exactly.
        Assert.All([server.Url, server.Url.TrimEnd('/'), new Uri(server.Url).GetLeftPart(UriPartial.Authority)], address =>
        {
            using var link = Link(address);
            Assert.Equal((server.Url, server.Secret), (link.Url, link.Secret));
        });
    }

    [Fact]
    public void Whoever_does_not_know_the_servers_secret_is_told_how_to_share_it()
    {
        // With this variable set, the link could find a secret there, and the expected exception
        // would not come.
        Assert.SkipWhen(
            Environment.GetEnvironmentVariable("KINETRA_SERVER_SECRET") is not null, "this machine has a secret for all servers");

        var obstacle = Assert.Throws<ObstacleException>(() => Link("http://localhost:8080"));

        Assert.Contains("KINETRA_SERVER_SECRET", obstacle.Message, StringComparison.Ordinal);
        // The failed attempt must not leave a file in the data folder.
        Assert.Empty(Directory.GetFiles(folder));
    }

    ServerLink Link(string address) => new(LaunchOptions.Read(["--server", address, "--data", folder]));
}
