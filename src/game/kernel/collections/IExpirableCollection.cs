namespace Orvanta.Core;

/// <summary>A collection whose elements expire.</summary>
public interface IExpirableCollection<in T>
{
    bool IsExpired(T element);

    float LastUpdateTime(T element);

    void SetAsUpdated(T element);

    /// <summary>In seconds; negative once the element has expired.</summary>
    int CalculateTimeToExpire(T element);
}

/// <summary>A collection whose elements may be only partly loaded.</summary>
public interface IPartialDataCollection<in T>
{
    bool IsComplete(T element);

    bool IsPartial(T element);

    void SetAsPartial(T element);

    void SetAsComplete(T element);
}
