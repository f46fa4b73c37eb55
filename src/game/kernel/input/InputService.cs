namespace Orvanta.Core;

/// <summary>Leads the player by the hand: for a while a single thing can be pressed, on the screen and in the city.</summary>
public interface IInputService
{
    /// <summary>A name that nothing bears locks everything.</summary>
    void LockInput(string allowedElementName);

    void UnlockInput();
}

public sealed class InputService(FilteredInputModule inputModule, ISelectService selectService) : IInputService
{
    public void LockInput(string allowedElementName)
    {
        selectService.Lock(allowedElementName);
        Debug.Log($"#Input# Input locked to {allowedElementName} and select to Invalid");
    }

    public void UnlockInput()
    {
        inputModule.clickableWithoutCallbackObjects = null;
        inputModule.onTouchUnhandled = null;
        inputModule.onTouchHandled = null;
        selectService.Unlock();
        Debug.Log("#Input# Input unlocked and select unfiltered.");
    }
}
