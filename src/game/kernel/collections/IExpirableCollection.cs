namespace Orvanta.Core;

/// <summary>Knows how long each of its elements stays good.</summary>
public interface IExpirableCollection<in T>
{
    bool IsExpired(T element);

    float LastUpdateTime(T element);

    void SetAsUpdated(T element);

    /// <summary>In seconds; below zero when the element is no longer good.</summary>
    int CalculateTimeToExpire(T element);
}

/// <summary>Knows of each of its elements whether all of it is there.</summary>
public interface IPartialDataCollection<in T>
{
    bool IsComplete(T element);

    bool IsPartial(T element);

    void SetAsPartial(T element);

    void SetAsComplete(T element);
}
