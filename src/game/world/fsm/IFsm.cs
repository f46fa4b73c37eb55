using System.Numerics;

namespace Orvanta.StateMachines;

/// <summary>
/// A tree of state machines, ticked by hand. Only one of them is at work: the one reached by always following the first
/// enabled child. Ticks and events go there.
/// </summary>
public interface IFsm
{
    string Name { get; }

    /// <summary>The name of the first enabled child, or "Main".</summary>
    string FsmEnabled { get; }

    IFsm? Parent { get; }

    bool IsEnabled { get; }

    void Initialize();

    void Dispose();

    void Tick(float deltaTime);

    void Enable();

    void Disable();

    /// <summary>Tells the machines whom they drive.</summary>
    void SetReferences(object controller);

    void SendEvent(string eventName);

    // The global ones write to this machine and to all in its list.

    void SetGlobalFloat(string parameterName, float value);

    void SetGlobalInt(string parameterName, int value);

    void SetGlobalString(string parameterName, string value);

    void SetGlobalBool(string parameterName, bool value);

    void SetFloat(string parameterName, float value);

    void SetInt(string parameterName, int value);

    void SetString(string parameterName, string value);

    void SetBool(string parameterName, bool value);

    void SetVector3(string parameterName, Vector3 value);

    void SetQuaternion(string parameterName, Quaternion value);

    void SetSceneObject(string parameterName, SceneObject value);

    float GetFloat(string parameterName);

    int GetInt(string parameterName);

    string GetString(string parameterName);

    bool GetBool(string parameterName);
}
