namespace Orvanta.Core;

/// <summary>The player's characters, each with the one that it evolves into.</summary>
public sealed class CharacterWarehouse(EngineLog log) : DataWarehouse<Character>(log)
{
    protected override bool Resolve(Character model)
    {
        if (model.Template.evolution_target == "")
            return true;
        model.EvolutionTarget = Find(model.Template.evolution_target);
        return model.EvolutionTarget != null;
    }
}
