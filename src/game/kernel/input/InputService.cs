namespace Orvanta.Core;

/// <summary>Restricts input to a single named object, in the interface and in the city.</summary>
public interface IInputService
{
    /// <summary>A name that no object has locks everything.</summary>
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
