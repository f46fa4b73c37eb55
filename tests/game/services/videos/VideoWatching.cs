using Orvanta.Game.Tests.City;
using Orvanta.Kinetra.Modules.VideoBoosters;
using Orvanta.Kinetra.UI;

namespace Orvanta.Game.Tests.Services;

/// <summary>What the tests of videos and their rewards share.</summary>
static class VideoWatching
{
    /// <summary>The video, and a little for the menus to come and go.</summary>
    public const float WholeVideo = 16.5f;

    extension(OpenedStudio studio)
    {
        public Core.Menu? TopMenu => studio.Game.Get<KinetraUISystem>().CurrentMenu;

        public string TopMenuText => string.Join("|", studio.TopMenu!.Object.GetAllInChildren<Label>().Select(label => label.Text));

        public KinetraVideoBoosterService Boosters => studio.Game.Get<KinetraVideoBoosterService>();

        public bool HasBoosterTab => studio.Game.Get<VideoBoosterWidget>().Object.GetInChildren<Core.ButtonBase>() is not null;

        /// <summary>Turns boosters down until one of this kind is next.</summary>
        public VideoBoosterController DrawBooster(eVideoBoosterType type)
        {
            var boosters = studio.Boosters;
            while (boosters.CurrentBooster!.Type != type)
            {
                boosters.CurrentBooster.Dismiss();
                studio.Game.Play(.1f);
            }
            return boosters.CurrentBooster;
        }

        /// <summary>Skips the booster's wait, and plays until its tab is in, if it has an occasion.</summary>
        public VideoBoosterController Offer(VideoBoosterController booster)
        {
            booster.Model.timeElapsed = booster.Model.Delay;
            studio.Game.Play(.5f);
            return booster;
        }

        public VideoBoosterController Offer(eVideoBoosterType type) => studio.Offer(studio.DrawBooster(type));
    }

    extension(Playtester player)
    {
        public void WatchVideo(string button = "WatchButton") => player.Click(button, WholeVideo);
    }
}
