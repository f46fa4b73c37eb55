namespace Orvanta.Engine;

/// <summary>Shows a model where its object is.</summary>
public sealed class ModelRenderer : Component
{
    Mesh? model;
    Material? material;
    float shade = 1;

    /// <summary>The model: set it as it was built, and read it as it shows, in the colors of its <see cref="Material"/>.</summary>
    public Mesh? Mesh
    {
        get => model is null || material is null ? model : material.On(model);
        set
        {
            if (model == value)
                return;
            model = value;
            NotifyChange();
        }
    }

    /// <summary>Overrides the model's colors; null keeps its own.</summary>
    public Material? Material
    {
        get => material;
        set
        {
            if (material == value)
                return;
            material = value;
            NotifyChange();
        }
    }

    /// <summary>Vehicles and everything else that moves; the others' light and shadow are baked.</summary>
    public bool IsMoving { get; init; }

    /// <summary>Lies flat on the ground and takes the soft shadows of all that stands on it.</summary>
    public bool IsGround { get; init; }

    public bool CastsShadow { get; init; } = true;

    /// <summary>Makes the whole model brighter or darker.</summary>
    public float Shade
    {
        get => shade;
        set
        {
            if (shade == value)
                return;
            shade = value;
            NotifyChange();
        }
    }

    /// <summary>How many times its size a standing model shows for the moment. Its light and shadow don't follow.</summary>
    public float Swelling { get; set; } = 1;

    /// <summary>Where and how the model stands in the world.</summary>
    public Placement Place
    {
        get
        {
            var world = Transform.ToWorld;
            return new Placement { Position = world.Translation, Shade = shade, TurnSine = world.M31, TurnCosine = world.M33 };
        }
    }

    protected override void OnEnable()
    {
        (IsMoving ? Engine.World.Moving : Engine.World.Standing).Add(this);
        NotifyChange();
    }

    protected override void OnDisable()
    {
        (IsMoving ? Engine.World.Moving : Engine.World.Standing).Remove(this);
        NotifyChange();
    }

    void NotifyChange()
    {
        if (!IsMoving && IsAlive && Object.Scene is not null)
            Engine.World.NotifyStandingChanged(this);
    }
}
