using Autofac;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using orvanta.coreserver.controllers;
using Orvanta.Core;
using Orvanta.Messaging;

namespace Orvanta.Game.Tests;

/// <summary>What tests of the general frameworks need of the data side.</summary>
public static class MetaStudio
{
    static readonly string[] CommonParameters = ["session", "version", "protocol_version", "os", "time_zone_diff"];

    /// <summary>A studio whose clocks, the device's and the server's, stand still at that Unix time.</summary>
    public static TestStudio At(int timestamp, Action<ContainerBuilder>? services = null)
    {
        var studio = new TestStudio(services: builder =>
        {
            builder.RegisterInstance<TimeProvider>(new StoppedClock(DateTimeOffset.FromUnixTimeSeconds(timestamp)));
            services?.Invoke(builder);
        });
        studio.Get<ServerTimeController>().ServerReferenceTime = timestamp;
        return studio;
    }

    extension(TestStudio studio)
    {
        /// <summary>The last command and its own parameters in alphabetical order: "Path a=1 b=2".</summary>
        public string LastCommand => string.Join(' ',
        [
            studio.Web.Asked[^1],
            .. JObject.Parse(studio.Web.Forms[^1][0].Value).Properties()
                .ExceptBy(CommonParameters, each => each.Name)
                .Select(each => $"{each.Name}={each.Value.ToString(Formatting.None).Replace("\"", "")}")
                .Order(StringComparer.Ordinal),
        ]);

        public void Refuse(int errorCode) => studio.Web.Reply($$"""{"result":2,"errorCode":{{errorCode}}}""");

        /// <summary>A list that fills with the events of that type from now on.</summary>
        public List<T> Record<T>() where T : IMessageBusEvent
        {
            var heard = new List<T>();
            studio.Bus.Subscribe<T>(heard.Add);
            return heard;
        }

        /// <summary>A character with 100 to 500 hit points over five even steps.</summary>
        public Character NewCharacter(CharacterDynamicModel data, CharacterStaticModel template)
        {
            (template.hp, template.hp_curve) = ([100, 500], "EVEN");
            studio.Get<IGameStaticModel>().SetLeveling("EVEN", new LevelingStaticModel { curve = [0, .25f, .5f, .75f, 1] });
            return studio.Get<CharacterFactory>().Create(template, data);
        }
    }

    sealed class StoppedClock(DateTimeOffset now) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => now;
    }
}
