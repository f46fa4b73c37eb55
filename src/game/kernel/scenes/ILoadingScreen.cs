namespace Orvanta.Core;

/// <summary>
/// What covers the window while one scene makes way for another. Once it is fully shown it tells the kernel,
/// see <see cref="Kernel.MarksLoadingScreenAsShown"/>.
/// </summary>
public interface ILoadingScreen
{
    bool IsVisible { get; }

    /// <summary>0 to 1.</summary>
    float Progress { set; }

    void Show();

    void Hide();
}
