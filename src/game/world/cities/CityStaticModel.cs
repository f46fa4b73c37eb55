namespace Orvanta.Cities;

/// <summary>What designers decide about a city.</summary>
public class CityStaticModel
{
    public string id = "";
    public string sceneName = "";

    /// <summary>Money that a new game starts with here.</summary>
    public double initialMoney;
}
