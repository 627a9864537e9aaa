using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Finds points on the walkable floor of a room.</summary>
public static class NavMeshHelper
{
    const float MaxCheckDistance = 1000;
    /// <summary>The distance from the floor up to which a point counts as being on it.</summary>
    const float OnSurfaceDistance = 0.25f;

    /// <summary>Returns the nearest point on the floor, or the point itself if there is no floor at all.</summary>
    public static Vector3 GetPointOnNavMesh(Vector3 point)
    {
        Walking.Nearest(point, out var nearest, MaxCheckDistance);
        return nearest;
    }

    public static float DistanceToNavMesh(Vector3 point) => Walking.Distance(point);
    public static bool OnSurface(Vector3 point) => DistanceToNavMesh(point) < OnSurfaceDistance;

    /// <summary>
    /// Goes straight ahead in steps until the floor ends or the next step would reach the distance. Returns the nearest point on the floor.
    /// </summary>
    public static Vector3 GetPredictionTarget(Vector3 currentPosition, float distance, Vector3 direction, float predictionAccuracyMeter)
    {
        float steps = distance / predictionAccuracyMeter;
        var candidate = currentPosition;
        if (steps > 1)
        {
            float length = direction.Length();
            var step = length <= 1e-5f ? Vector3.Zero : direction * (distance / steps / length);
            int i = 1;
            do
                candidate = currentPosition + step * i;
            while (OnSurface(candidate) && ++i < steps);
        }
        return GetPointOnNavMesh(candidate);
    }
}
